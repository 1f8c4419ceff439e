namespace Engine;

/// <summary>Light adds up in other numbers than picture files hold: their squares, near enough.</summary>
static class Linear
{
    public static Vector3 Of(Colour colour) => new(colour.R * colour.R, colour.G * colour.G, colour.B * colour.B);
}
