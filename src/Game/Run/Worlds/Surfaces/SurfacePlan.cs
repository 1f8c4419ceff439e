namespace Trovano;

/// <summary>What a surface does to those who come onto it.</summary>
public enum SurfaceEffect { Nothing, Drop, Wall, Ice, Water, Fire, Tar, Current }

/// <summary>
/// What a letter paints over the ground of a drawn piece, instead of standing on it: a chasm, a bridge across it, a river, a
/// sheet of ice, a wall with a lane on both sides.
/// </summary>
sealed record SurfacePlan
{
    public SurfaceEffect Does { get; init; }

    /// <summary>Metres from the track to the top of a wall. All else is flat, or sunk into the ground: below 0.</summary>
    [Between(-40, 20)] public float Height { get; init; }

    /// <summary>The colour of its top or bottom, and then those of its sides from the track on; walls have theirs from what they are built of.</summary>
    [Filled] public required string[] Colours { get; init; }

    /// <summary>Of the line along its edge, by which it is seen from afar.</summary>
    public string? Rim { get; init; }

    /// <summary>How far its outline strays: 0 for what was built, 1 for what has grown.</summary>
    [Between(0, 1)] public float Strays { get; init; } = 1;

    /// <summary>A bridge: so thick, with the drop of its piece below it. Of a drop: how thick the ground is that hangs over open air beside it.</summary>
    [Between(0, 6)] public float Thick { get; init; }

    /// <summary>Planks, slabs or steps in a row of the drawing.</summary>
    [Between(1, 8)] public int Slats { get; init; } = 1;

    /// <summary>The height of each step, if they are steps.</summary>
    [Between(0, 1)] public float Riser { get; init; }

    /// <summary>A prop of 4 metres along z that stands wherever it ends at a drop.</summary>
    public string? Rail { get; init; }

    /// <summary>What a wall is built of: props of 4 metres along z and as high as it. They stand behind 0 and look towards +x.</summary>
    public string[] Sides { get; init; } = [];

    /// <summary>What it shows to whoever rides towards it, if that is something else.</summary>
    public string[]? Ends { get; init; }

    /// <summary>What lies about on it: the chance for a letter of the drawing.</summary>
    public Scattered Props { get; init; } = new();

    public bool IsBridge => Thick > 0 && Does != SurfaceEffect.Drop;
    public bool IsOpenAir => Thick > 0 && Does == SurfaceEffect.Drop;
}
