/*
 * Turns an outline around the upright axis to make a round mesh, sets gems around its side as
 * lamps, and colours it all from one hue.
 */
namespace Trovano;

/// <summary>A round podium with a golden rim and lamps. It is 0.8 wide, and its upper face is at height 0.</summary>
static class Podium
{
    const int Sides = 40, Lamps = 14;
    /// <summary>
    /// Indices into the colours that Build hands to Skin.Of, so both orders must change together.
    /// </summary>
    const int Top = 0, Gold = 1, Side = 2, Lamp = 3, Shade = 4;

    public static GameObject Build(Hue hue)
    {
        // Runs from the centre outwards, then down. Each band takes the slot of the point where it
        // ends: the slope from radius 0.375 to 0.4 is gold.
        ReadOnlySpan<(float Radius, float Height, int Slot)> outline =
        [
            (0, 0, Shade), (0.2f, 0, Shade), (0.375f, 0, Top), (0.4f, -0.004f, Gold), (0.4f, -0.022f, Gold),
            (0.38f, -0.022f, Gold), (0.38f, -0.08f, Side), (0.41f, -0.08f, Gold), (0.41f, -0.1f, Gold),
        ];
        var facets = new Facets();
        for (int i = 0; i < Sides; i++)
            for (int k = 1; k < outline.Length; k++)
                facets.Add(outline[k].Slot, Rim(i, outline[k - 1]), Rim(i, outline[k]), Rim(i + 1, outline[k]), Rim(i + 1, outline[k - 1]));
        var clay = new MeshBuilder { Grain = 0, Softness = 0.4f };
        clay.Add(facets, closed: false);
        // Lamps may stand between corners: lamp 1 is at corner 40 / 14 = 2.86. Their height is the
        // middle of the side, which runs from -0.022 to -0.08.
        for (int i = 0; i < Lamps; i++) clay.Gem(Rim(i * Sides / (float)Lamps, (0.384f, -0.051f, Lamp)), new(0.014f), Lamp);
        var skin = Skin.Of("podium " + hue.Bottom, Hex(hue.Top), "#ffcf4a", Hex(hue.Bottom), "#fff6c8", Hex(Colour.Lerp(hue.Top, hue.Bottom, 0.7f)));
        return new GameObject("podium").And<MeshRenderer>(r => (r.Mesh, r.Skin, r.CastsShadow) = (clay.Build("podium"), skin, false));
    }

    static Vector3 Rim(float corner, (float Radius, float Height, int Slot) ring) =>
        new(Wave.Sin(corner / Sides) * ring.Radius, ring.Height, Wave.Cos(corner / Sides) * ring.Radius);

    /// <summary>
    /// Expects channels from 0 to 1 and drops alpha; 0.5 becomes 127, written 7f.
    /// </summary>
    static string Hex(Colour colour) => $"#{(int)(colour.R * 255):x2}{(int)(colour.G * 255):x2}{(int)(colour.B * 255):x2}";
}
