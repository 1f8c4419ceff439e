namespace Engine;

/// <summary>What a mesh is made of. Everything but Solid is transparent and casts no shadow.</summary>
public enum Matter
{
    Solid,

    /// <summary>Darkens the ground: discs under animals, hoof prints.</summary>
    Shade,

    /// <summary>Lit balls that are thinner towards their edge: dust, smoke, spray.</summary>
    Dust,

    /// <summary>Clear in the middle with a bright edge: bubbles, drops.</summary>
    Glass,

    /// <summary>Shines by itself: streaks of wind, beams of light, sparks.</summary>
    Light,
}
