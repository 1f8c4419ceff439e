namespace Trovano;

public static partial class Helper2D
{
    /// <summary>Carries a value over from one range to another, also beyond their ends.</summary>
    public static float Map(float v, float a, float b, float x, float y) => v == a ? x : (v - a) * (y - x) / (b - a) + x;

    /// <summary>The same, with values outside the first range moved to its nearer end.</summary>
    public static float Map01(float v, float a, float b, float x, float y) =>
        ((v < a ? a : v > b ? b : v) - a) * (y - x) / (b - a) + x;

    public static int RandomSign() => World.Dice.Chance(0.5f) ? 1 : -1;

    public static void SetAlpha(Graphic i, float a) => i.Colour = i.Colour.WithAlpha(a);

    public static int hoursToSeconds(int hours) => minutesToSeconds(hours * 60);
    public static int minutesToSeconds(int minutes) => minutes * 60;

    static void Collect(GameObject t, string name, List<GameObject> found)
    {
        if (!t.Shown) return;
        if (t.Name.StartsWith(name, StringComparison.Ordinal)) found.Add(t);
        foreach (var child in t.Children) Collect(child, name, found);
    }
}
