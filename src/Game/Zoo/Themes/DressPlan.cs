namespace Trovano;

/// <summary>What a festival puts in place of obstacles, and what it hangs on them.</summary>
sealed record DressPlan
{
    /// <summary>These replace obstacles that can be smashed. Whoever smashes them earns tokens of the festival.</summary>
    public DrawnProps? Trees { get; init; }
    public DrawnProps? Rocks { get; init; }
    public DrawnProps? Shrubs { get; init; }

    /// <summary>Decorations beside obstacles and along the banks, on top of obstacles, and hanging from trees.</summary>
    public DrawnProps? Ground { get; init; }
    public DrawnProps? Raised { get; init; }
    public DrawnProps? Hanging { get; init; }

    /// <summary>Decorations on the banks behind the turf, where nobody rides.</summary>
    public DrawnProps? Banks { get; init; }

    /// <summary>How the festival changes the colours of the land, its trees and rocks, the things on the track and the horizon.</summary>
    public Tints Colours { get; init; } = new();

    /// <summary>Decorations for every door and every gate.</summary>
    public string[] DoorAndGate { get; init; } = [];

    public IEnumerable<string> AllProps =>
        ((DrawnProps?[])[Trees, Rocks, Shrubs, Ground, Raised, Hanging, Banks]).OfType<DrawnProps>()
            .SelectMany(static drawn => drawn.Props).Concat(DoorAndGate);

    public ObstacleReplacements Obstacles()
    {
        var made = new ObstacleReplacements();
        Trees?.Fill(made.trees, "Trees", static thing => thing.Get<Obstacle>());
        Rocks?.Fill(made.rocks, "Rocks", static thing => thing.Get<Obstacle>());
        Shrubs?.Fill(made.shrubs, "Shrubs", static thing => thing.Get<Obstacle>());
        return made;
    }

    public GreebleReplacements Greebles()
    {
        var made = new GreebleReplacements();
        Ground?.Fill(made.ground, "Greebles", static thing => thing);
        Raised?.Fill(made.raised, "Greebles", static thing => thing);
        Hanging?.Fill(made.hanging, "Greebles", static thing => thing);
        Banks?.Fill(made.banks, "Greebles", static thing => thing);
        new DrawnProps(100, DoorAndGate).Fill(made.fixedOrder, "Greebles", static thing => thing);
        return made;
    }
}
