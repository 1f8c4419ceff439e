namespace Engine.Desktop;

/// <summary>What a mesh is drawn for, in the order of drawing.</summary>
enum Pass
{
    Shadows,

    /// <summary>Solid, with a light of its own.</summary>
    Glowing,

    /// <summary>Solid, and near the line of sight to the camera's subject.</summary>
    InTheWay,

    Solid,

    /// <summary>Solid, and no shadow falls on it: most small faces are far away, and looking for shadows is half of a pixel's work.</summary>
    Sunlit,

    Water,
    Shade,
    Fading,

    /// <summary>Fading, and no shadow falls on it.</summary>
    FadingSunlit,
    Dust,
    Glass,
    Light,
}
