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
}
