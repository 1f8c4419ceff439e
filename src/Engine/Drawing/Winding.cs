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

    /// <summary>The lowest and the highest that anything is lifted, and the farthest that it is moved aside.</summary>
    internal Vector3 Reach { get; private set; }

    /// <summary>Forgets all shifts. The first place is the last one at or before the z.</summary>
    public void Begin(float from)
    {
        From = MathF.Floor(from / Apart) * Apart;
        Reach = default;
    }

    /// <param name="shift">X aside, y up.</param>
    public void Set(int place, Vector2 shift)
    {
        shifts[place] = shift;
        Reach = new(MathF.Min(Reach.X, shift.Y), MathF.Max(Reach.Y, shift.Y), MathF.Max(Reach.Z, MathF.Abs(shift.X)));
    }

    public Vector2 At(float z)
    {
        float place = Math.Clamp((z - From) / Apart, 0, Places - 1.001f);
        return Vector2.Lerp(shifts[(int)place], shifts[(int)place + 1], place % 1);
    }
}
