namespace Trovano;

sealed class PeopleScenes : Scenes
{
    // The state and the seconds into it.
    static readonly (string State, float Time)[] moments =
        [("idle", 0.1f), ("inConfig", 0.08f), ("rewardJump", 0.25f), ("jumping", 0.012f), ("casting", 0.9f), ("grappling", 0.2f), ("riding", 0.3f), ("dead", 0.006f), ("deadBack", 0.03f)];

    [Scene]
    void RiderMoves()
    {
        Show(Stand.Build(steps: 3));
        for (int i = 0; i < moments.Length; i++)
        {
            var (player, animator) = Rider(clothes: 0, complexion: 0, "straw");
            Show(player, Stand.Place(2 - i / 3, (i % 3 - 1) * 2.1f) + new Vector3(0, moments[i].State is "riding" or "grappling" or "casting" or "jumping" ? 0.7f : 0, 0)).Euler = new(0, 140, 0);
            animator.Play(moments[i].State, time: moments[i].Time);
            animator.Speed = 0;
        }
        View(from: new(0, 16, -40), at: new(0, 3.6f, 4), fieldOfViewDegrees: 15);
    }

    [Scene]
    void RiderClothes()
    {
        Show(Stand.Build(steps: 3));
        string[] hats = HatLook.All;
        for (int i = 0; i < 12; i++)
        {
            var (player, _) = Rider(i % RiderLook.ClothesCount, i % RiderLook.ComplexionCount, hats[i % hats.Length], female: i % 2 == 0);
            player.LocalScale = new(0.8f);
            Show(player, Stand.Place(2 - i / 4, (i % 4 - 1.5f) * 1.6f)).Euler = new(0, 160, 0);
        }
        View(from: new(0, 16, -40), at: new(0, 3.6f, 4), fieldOfViewDegrees: 15);
    }

    [Scene]
    void VisitorsAndCrew()
    {
        Show(Stand.Build(steps: 5));
        string[] everyone = [.. ((string[])["Visitors/", "Crew/"]).SelectMany(PeopleLook.All)];
        for (int i = 0; i < everyone.Length; i++)
        {
            var visitor = PeopleLook.Build(everyone[i]);
            visitor.LocalScale *= 0.78f;
            visitor.Add<Animator>(a => a.Controller = VisitorMoves.Controller(everyone[i].Contains("segway") ? Stroll.Segway : Stroll.Walk));
            Show(visitor, Stand.Place(4 - i / 5, (i % 5 - 2) * 1.45f)).Euler = new(0, 165, 0);
        }
        View(from: new(0, 24, -40), at: new(0, 3.9f, 9), fieldOfViewDegrees: 18);
    }

    static (GameObject, Animator) Rider(int clothes, int complexion, string hat, bool female = true)
    {
        var player = new GameObject("player");
        var body = player.Add(RiderLook.Build()).Find("ctrl_main")!;
        foreach (var renderer in body.All<MeshRenderer>(hidden: true)) renderer.Skin = RiderLook.Skin(clothes, complexion);
        foreach (string layer in (string[])["ponytail", "femaleShape"]) body.Find(layer)!.On = female;
        foreach (string layer in (string[])["skirt", "cape"]) body.Find(layer)!.On = false;
        body.Find("hatAnchor")!.Add(HatLook.Build(hat));
        return (player, player.Add<Animator>(a => a.Controller = Trovano.RiderMoves.Controller()));
    }
}
