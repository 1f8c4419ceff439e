/*
 * Fills the line-up pages with riders in each set of clothes, on a hobby horse, and with visitors
 * and crew.
 */
namespace Trovano;

sealed partial class PeopleScenes : LineUpScenes
{
    [Scene] void RiderClothes() => LineUp(Outfits());
    [Scene] void RiderFromBehind() => LineUp(Outfits(), turnedDegrees: 20);

    [Scene]
    void OnTheHobbyHorse()
    {
        // Kept in an array because Outfits builds new riders each time it is enumerated, and the
        // loop below must change the ones on the page.
        GameObject[] riders = [.. Outfits().Take(6)];
        LineUp(riders, turnedDegrees: 120);
        foreach (var (i, rider) in riders.Index())
        {
            rider.Add(AnimalLook.Build("human"));
            var moves = rider.Get<Animator>()!;
            moves.Controller = Trovano.RiderMoves.On("human");
            moves.SetBool("isRunning", true);
            // Spreads six riders over the cycle: 0, 0.17, 0.33 and so on.
            moves.Play("riding", time: i / (float)riders.Length);
        }
    }

    [Scene]
    void VisitorsAndCrew() => LineUp(((string[])["Visitors/", "Crew/"]).SelectMany(PeopleLook.All).Select(static name =>
        PeopleLook.Build(name).And<Animator>(a => a.Controller = VisitorMoves.Controller(name.Contains("segway") ? Stroll.Segway : Stroll.Walk))));

    static IEnumerable<GameObject> Outfits() => Enumerable.Range(0, RiderLook.ClothesCount).Select(static i =>
        Rider(i < RiderLook.ClothesCount / 2 ? Hats[0] : Array.Find(Hats, static hat => hat.Shape == "")!, look: i, male: i % 3 == 1));
}
