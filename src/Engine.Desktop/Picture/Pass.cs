namespace Engine.Desktop;

/// <summary>What a mesh is drawn for, in the order of drawing.</summary>
enum Pass
{
    Shadows,
    Solid,
    Water,
    Shade,
    Fading,
    Dust,
    Glass,
    Light,
}
