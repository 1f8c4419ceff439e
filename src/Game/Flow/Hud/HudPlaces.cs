namespace Trovano;

/// <summary>
/// Adds places to the HUD that features find by their paths, to put something there. They exist even if their screen doesn't, and take no
/// room in a layout.
/// </summary>
static class HudPlaces
{
    static readonly string[] paths =
    [
        "Splash", "Results/bar_bot/Button_Resume",
    ];

    public static void Complete(GameObject hud)
    {
        foreach (string path in paths)
        {
            var place = hud;
            foreach (string name in path.Split('/'))
                place = place.Find(name) ?? place.Add(Kit.Box(name).Fill().And<LayoutElement>(static e => e.Ignored = true));
        }
    }
}
