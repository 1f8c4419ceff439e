namespace Engine.Desktop;

/// <summary>What a mesh is drawn for, in the order of drawing; it may wait for several at once.</summary>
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
