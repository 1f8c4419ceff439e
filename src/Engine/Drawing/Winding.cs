namespace Engine;

/// <summary>
/// How far what is seen lies beside and above where it is, at places along z. Pictures only: nobody runs uphill, and every
/// query meets the world as it is.
/// </summary>
public sealed class Winding
{
    public const int Places = 32;
    public const float Apart = 8;

    readonly Vector2[] shifts = new Vector2[Places];

    /// <summary>The z of the first place.</summary>
    public float From { get; private set; }

    public ReadOnlySpan<Vector2> Shifts => shifts;

    /// <summary>Beyond this z nothing is shifted.</summary>
    internal float Until { get; private set; }

    /// <summary>Forgets all shifts. The first place is the last one at or before the z.</summary>
    public void Begin(float from)
    {
        From = MathF.Floor(from / Apart) * Apart;
        Until = From;
    }

    /// <param name="shift">X aside, y up.</param>
    public void Set(int place, Vector2 shift)
    {
        shifts[place] = shift;
        if (shift != default) Until = MathF.Max(Until, From + (place + 1) * Apart);
    }

    /// <summary>Between which shifts all lie from one z to another.</summary>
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
