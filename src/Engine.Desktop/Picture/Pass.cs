namespace Engine.Desktop;

/// <summary>The groups in which meshes are drawn, in this order.</summary>
enum Pass
{
    Shadows,

    /// <summary>Solid and glowing.</summary>
    Glowing,

    /// <summary>Solid, and near the line between the camera and its subject, so that it may get a hole.</summary>
    InTheWay,

    Solid,

    /// <summary>Solid, in a place that no shadow reaches. Most small faces are far away, and looking for shadows is half of the work for a pixel.</summary>
    Sunlit,

    Shade,
    Fading,

    /// <summary>Fading, in a place that no shadow reaches.</summary>
    FadingSunlit,
    Dust,
    Glass,
    Light,
}
