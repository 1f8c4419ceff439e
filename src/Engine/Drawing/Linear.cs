namespace Engine;

/// <summary>Turns a colour into amounts of light, which can be added up. The squares of a picture's values come close enough.</summary>
static class Linear
{
    public static Vector3 Of(Colour colour) => new(colour.R * colour.R, colour.G * colour.G, colour.B * colour.B);
}
