namespace Trovano;

/// <summary>The dice of the track: in a race all riders must meet the same one, so there chance follows from the place alone.</summary>
public static class PVPRandom
{
    static readonly PerGame<float> seed = new(static () => 0), offset = new(static () => 0);

    public static float fakeSeed { get => seed.Value; set => seed.Value = value; }

    /// <summary>Each race has its own, so that tracks differ from race to race.</summary>
    public static float randomOffset { get => offset.Value; set => offset.Value = value; }

    static bool IsRace => GM.Instance.activeWorldState == ActiveWorldState.PVP;

    public static float value => IsRace ? Range(0, 10) / 10f : World.Dice.Value;
    public static Vector2 insideUnitCircle => IsRace ? Vector2.Zero : World.Dice.InsideCircle;

    /// <summary>Whole numbers leave out the upper end.</summary>
    public static int Range(int min, int max)
    {
        if (!IsRace) return World.Dice.Range(min, max);
        float share = (randomOffset * 10 + fakeSeed) % 10 / 10;
        return (int)MathF.Floor((share < 0 ? share + 1 : share) * (max - min) + min);
    }

    public static float Range(float min, float max) =>
        IsRace ? Range((int)MathF.Ceiling(min), (int)MathF.Floor(max)) : World.Dice.Range(min, max);
}
