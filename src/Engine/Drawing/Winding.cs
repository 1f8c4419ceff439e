namespace Engine;

/// <summary>
/// Makes a straight, flat road look winding and hilly: at places along z it says how far everything is drawn to the side and up. Only the
/// picture changes, and game rules and physics know nothing of it.
/// </summary>
public sealed class Winding
{
    public const int Places = 32;
    public const float Apart = 8;

    readonly Vector2[] shifts = new Vector2[Places];

    /// <summary>The z of the first place.</summary>
    public float From { get; private set; }

    public ReadOnlySpan<Vector2> Shifts => shifts;

    /// <summary>From this z on nothing is shifted.</summary>
    internal float Until { get; private set; }

    /// <summary>Removes all shifts. The first place is put at this z or a little before it.</summary>
    public void Begin(float from)
    {
        From = MathF.Floor(from / Apart) * Apart;
        Until = From;
    }

    /// <param name="shift">X is to the side, y is up.</param>
    public void Set(int place, Vector2 shift)
    {
        shifts[place] = shift;
        if (shift != default) Until = MathF.Max(Until, From + (place + 1) * Apart);
    }

    /// <summary>The smallest and the largest shift between two values of z.</summary>
    internal (Vector2 Least, Vector2 Most) Between(float near, float far)
    {
        var (least, most) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (int place = (int)PlaceOf(near); place <= (int)PlaceOf(far) + 1; place++)
            (least, most) = (Vector2.Min(least, shifts[place]), Vector2.Max(most, shifts[place]));
        return (least, most);
    }

    float PlaceOf(float z) => Math.Clamp((z - From) / Apart, 0, Places - 1.001f);

    public Vector2 At(float z)
    {
        float place = PlaceOf(z);
        return Vector2.Lerp(shifts[(int)place], shifts[(int)place + 1], place % 1);
    }
}
