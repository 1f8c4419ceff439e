namespace RandomHand;

/// <summary>Leads a game to the place that it is about, once, as soon as the zoo can be left.</summary>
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
