namespace Engine;

/// <summary>
/// One cross-section of a solid: a box with cut corners. <paramref name="Cut"/> is the size of the cut corners as a part of the half size,
/// <paramref name="Top"/> and <paramref name="Bottom"/> make the back and the belly narrower, and <paramref name="Slot"/> colours everything
/// from this ring to the next one.
/// </summary>
public readonly record struct Ring(Vector3 Centre, float HalfWidth, float HalfHeight, float Cut = 0.5f, float Top = 1, float Bottom = 1, int Slot = -1)
{
    public const int Corners = 8;

    internal void Section(Vector3 right, Vector3 up, Span<Vector3> into)
    {
        float flat = 1 - Cut, topCut = (Top + 1) / 2, bottomCut = (Bottom + 1) / 2;
        Corner(0, flat * Top, 1, into, right, up);
        Corner(1, topCut, flat, into, right, up);
        Corner(2, bottomCut, -flat, into, right, up);
        Corner(3, flat * Bottom, -1, into, right, up);
    }

    void Corner(int index, float x, float y, Span<Vector3> into, Vector3 right, Vector3 up)
    {
        into[index] = Centre + right * (x * HalfWidth) + up * (y * HalfHeight);
        into[Corners - 1 - index] = Centre - right * (x * HalfWidth) + up * (y * HalfHeight);
    }
}
