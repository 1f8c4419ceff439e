namespace Trovano;

/// <summary>The dice of the track: in a race both riders must meet the same one.</summary>
public static class PVPRandom
{
    static readonly PerGame<float> seed = new(() => 0);

    public static float fakeSeed { get => seed.Value; set => seed.Value = value; }

    public static float value => World.Dice.Value;
    public static Vector2 insideUnitCircle => World.Dice.InsideCircle;

    /// <summary>Whole numbers leave out the upper end.</summary>
    public static int Range(int min, int max) => World.Dice.Range(min, max);

    public static float Range(float min, float max) => World.Dice.Range(min, max);
}
