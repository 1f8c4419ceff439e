namespace Trovano;

/// <summary>
/// Decides what a track looks like. In a race all riders must meet the same track, so there the result depends on the
/// place alone; otherwise it is drawn.
/// </summary>
public static class PVPRandom
{
    const int UNIT = 10;

    static readonly PerGame<float> seed = new(static () => 0);

    /// <summary>The place on the track. The code that builds the track changes it before each decision.</summary>
    public static float fakeSeed { get => seed.Value; set => seed.Value = value; }

    public static float value => PVPManager.IsRacing ? Range(0, UNIT) / (float)UNIT : World.Dice.Value;
    public static Vector2 insideUnitCircle => PVPManager.IsRacing ? Vector2.Zero : World.Dice.InsideCircle;

    /// <summary>Whole numbers leave out the upper end.</summary>
    public static int Range(int min, int max) =>
        PVPManager.IsRacing ? At(PVPManager.Instance.activeSceneData?.randomOffset ?? 0, fakeSeed, min, max) : World.Dice.Range(min, max);

    public static float Range(float min, float max) =>
        PVPManager.IsRacing ? Range((int)MathF.Ceiling(min), (int)MathF.Floor(max)) : World.Dice.Range(min, max);

    internal static int At(float offset, float seed, int min, int max)
    {
        float share = (offset * UNIT + seed) % UNIT / UNIT;
        return (int)MathF.Floor((share < 0 ? share + 1 : share) * (max - min) + min);
    }
}
