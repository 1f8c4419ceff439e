namespace Engine;

/// <summary>What a mesh is made of. All but the solid ones can be seen through and throw no shadow.</summary>
public enum Matter
{
    Solid,

    /// <summary>Darkens the ground: discs under animals, prints of hooves.</summary>
    Shade,

    /// <summary>Lit balls that are thinner towards their rim: dust, smoke, spray.</summary>
    Dust,

    /// <summary>Clear in the middle, with a bright rim: bubbles, drops.</summary>
    Glass,

    /// <summary>The surface of a river or a pool, flat and seen from above: it ripples and shows the sky.</summary>
    Water,

    /// <summary>Shines by itself: streaks of wind, shafts of light, sparks.</summary>
    Light,
}
