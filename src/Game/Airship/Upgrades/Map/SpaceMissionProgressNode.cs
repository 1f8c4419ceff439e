using static Engine.Anchor;

namespace Trovano;

/// <summary>One upgrade of a world, as a point in a row.</summary>
public sealed class SpaceMissionProgressNode : Component
{
    const float Pen = 52, OfWorld = 72;

    public bool isComplete { get; private set; }

    /// <summary>Below 0 the upgrade is done, 0 is the next one.</summary>
    public static SpaceMissionProgressNode Build(bool isWorldLevel, int position, bool isLast, float apart)
    {
        bool made = position < 0;
        float size = isWorldLevel ? OfWorld : Pen;
        var hue = made ? Hue.Green : position == 0 ? Hue.Gold : Hue.Grey;
        var way = isLast ? null : Kit.Panel("Bar", Look.Filling, position < -1 ? Hue.Green : Hue.Grey).At(Centre, apart / 2, 0, apart, 14);
        var disc = Kit.Panel("Disc", Look.Disc, hue).At(Centre, 0, 0, size, size)
            .With(Kit.Icon("Sign", made ? "check" : isWorldLevel ? "rocket" : "paw", size * 0.62f).At(Centre, 0, 1));
        return Kit.Box("Node").With(way, disc).Add<SpaceMissionProgressNode>(n => n.isComplete = made);
    }
}
