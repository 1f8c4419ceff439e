namespace RandomHand;

/// <summary>What a game is about from its beginning on. It leads there once, as soon as the zoo lets one go anywhere.</summary>
sealed class Outing : Component
{
    string to = "";

    public static void To(string place) => Scene.Add(new GameObject("outing") { SurvivesLoads = true }.And<Outing>(o => o.to = place));

    public override void OnUpdate()
    {
        if (!ShortCuts.MayGo(to)) return;
        ShortCuts.Go(to);
        Object.Destroy();
    }
}
