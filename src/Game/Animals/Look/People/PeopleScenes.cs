namespace Trovano;

sealed class PeopleScenes : LineUpScenes
{
    // The state, and how much of it has gone by.
    static readonly (string State, float Time)[] moments =
    [
        ("idle", 0.1f), ("rewardStanding", 0.04f), ("rewardStanding", 0.123f), ("rewardJump", 0.03f), ("jumping", 0.012f), ("casting", 0.9f),
        ("grappling", 0.2f), ("riding", 0.3f), ("landing", 0.45f), ("sittingStill", 0.1f), ("deadBack", 0.003f), ("dead", 0.006f),
    ];

    [Scene]
    void RiderMoves()
    {
        GameObject[] riders = [.. moments.Select(static _ => Rider(Hats[0], look: 0))];
        LineUp(riders, turnedDegrees: 150);
        foreach (var (rider, moment) in riders.Zip(moments))
        {
            var moves = rider.Get<Animator>()!;
            moves.Play(moment.State, time: moment.Time);
            moves.Speed = 0;
            // Room for legs that hang down a steed's flanks.
            if (moment.State is not ("idle" or "rewardStanding" or "rewardJump")) rider.Position += new Vector3(0, 0.5f, 0);
        }
    }

    [Scene] void RiderClothes() => LineUp(Outfits());
    [Scene] void RiderFromBehind() => LineUp(Outfits(), turnedDegrees: 20);

    [Scene]
    void OnTheHobbyHorse()
    {
        GameObject[] riders = [.. Outfits().Take(6)];
        LineUp(riders, turnedDegrees: 120);
        foreach (var (i, rider) in riders.Index())
        {
            rider.Add(AnimalLook.Build("human"));
            var moves = rider.Get<Animator>()!;
            moves.Controller = Trovano.RiderMoves.On("human");
            moves.SetBool("isRunning", true);
            moves.Play("riding", time: i / (float)riders.Length);
        }
    }

    [Scene]
    void VisitorsAndCrew() => LineUp(((string[])["Visitors/", "Crew/"]).SelectMany(PeopleLook.All).Select(static name =>
        PeopleLook.Build(name).And<Animator>(a => a.Controller = VisitorMoves.Controller(name.Contains("segway") ? Stroll.Segway : Stroll.Walk))));

    static IEnumerable<GameObject> Outfits() => Enumerable.Range(0, RiderLook.ClothesCount).Select(static i =>
        Rider(i < RiderLook.ClothesCount / 2 ? Hats[0] : Array.Find(Hats, static hat => hat.Shape == "")!, look: i, male: i % 3 == 1));
}
