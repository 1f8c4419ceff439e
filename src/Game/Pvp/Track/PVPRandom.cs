namespace Trovano;

/// <summary>The dice of the track: in a race all riders must meet the same one, so there chance follows from the place alone.</summary>
public static class PVPRandom
{
    const int UNIT = 10;

    static readonly PerGame<float> seed = new(static () => 0);

    /// <summary>The place: whoever lays the track moves it on before each thing that is left to chance.</summary>
    public static float fakeSeed { get => seed.Value; set => seed.Value = value; }

    public static float value => PVPManager.IsRacing ? Range(0, UNIT) / (float)UNIT : World.Dice.Value;
    public static Vector2 insideUnitCircle => PVPManager.IsRacing ? Vector2.Zero : World.Dice.InsideCircle;

    /// <summary>Whole numbers leave out the upper end.</summary>
    public static int Range(int min, int max) => PVPManager.IsRacing ? At(PVPManager.Instance.activeSceneData?.randomOffset ?? 0, fakeSeed, min, max) : World.Dice.Range(min, max);

    public static float Range(float min, float max) =>
        PVPManager.IsRacing ? Range((int)MathF.Ceiling(min), (int)MathF.Floor(max)) : World.Dice.Range(min, max);

    internal static int At(float offset, float seed, int min, int max)
    {
        float share = (offset * UNIT + seed) % UNIT / UNIT;
        return (int)MathF.Floor((share < 0 ? share + 1 : share) * (max - min) + min);
    }
}
