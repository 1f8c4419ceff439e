using static Engine.Anchor;

namespace Engine;

/// <summary>The background and helpers that the scenes of the interface share.</summary>
abstract class KitScenes : Scenes
{
    protected GameObject Ground() =>
        Show(Kit.Panel("Ground", Look.Plain).Tinted(Colour.Hex("74bdec")).Everywhere()).Parent!;

    /// <summary>Shows parts one below the other, each centred.</summary>
    protected GameObject Sheet(params ReadOnlySpan<GameObject?> parts)
    {
        Ground();
        return Show(Kit.Column("Sheet", 28, Centre).Fill(30, 40, 30, 40).With(parts));
    }

    protected static GameObject Row(float height, params ReadOnlySpan<GameObject?> parts) =>
        Kit.Row("Row", 16, Centre).Sized(0, height).With(parts);
}
