namespace Trovano;

/// <summary>
/// Places under the HUD that features find by their paths, to hang something in. They are there even while the screen
/// around them is not, and take no room from others.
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
            foreach (string name in path.Split('/')) place = place.Find(name) ?? place.Add(Kit.Box(name).Fill().And<LayoutElement>(static e => e.Ignored = true));
        }
    }
}
