namespace Trovano;

/// <summary>What a surface does to animals that come onto it.</summary>
public enum SurfaceEffect { Nothing, Drop, Wall, Ice, Water, Fire, Tar, Current }

/// <summary>
/// A letter that changes the ground of a drawn piece instead of standing on it: a chasm, a bridge across it, a river, a sheet of ice, a
/// wall with a lane on both sides.
/// </summary>
sealed record SurfacePlan
{
    public SurfaceEffect Does { get; init; }

    /// <summary>For a wall, its height in metres. All other surfaces are flat, or sunk into the ground and below 0.</summary>
    [Between(-40, 20)] public float Height { get; init; }

    /// <summary>
    /// The first colour is that of its top or bottom. The others are those of its sides, from the track downwards. A wall has the colours
    /// of the props that it is built of.
    /// </summary>
    [Filled] public required string[] Colours { get; init; }

    /// <summary>The colour of a line along its edge, so that it can be seen from far away.</summary>
    public string? Rim { get; init; }

    /// <summary>How irregular its outline is: 0 for buildings, 1 for nature.</summary>
    [Between(0, 1)] public float Strays { get; init; } = 1;

    /// <summary>
    /// In metres. With it a surface is a bridge across the drop of its piece. For a drop it is the thickness of the ground beside it, which
    /// then hangs over open air.
    /// </summary>
    [Between(0, 6)] public float Thick { get; init; }

    /// <summary>How many planks, slabs or steps there are in one row of the drawing.</summary>
    [Between(1, 8)] public int Slats { get; init; } = 1;

    /// <summary>The height of each step, in metres. 0 if they are no steps.</summary>
    [Between(0, 1)] public float Riser { get; init; }

    /// <summary>A prop of 4 metres that stands wherever the surface ends at a drop.</summary>
    public string? Rail { get; init; }

    /// <summary>
    /// The props that a wall is built of, each 4 metres long and as high as the wall. They are modelled along z, behind x = 0, with their
    /// front towards +x.
    /// </summary>
    public string[] Sides { get; init; } = [];

    /// <summary>Other props for the ends of the wall, which the rider comes towards. Null if they are like its sides.</summary>
    public string[]? Ends { get; init; }

    /// <summary>Props scattered on the surface. The chance counts for each letter of the drawing.</summary>
    public Scattered Props { get; init; } = new();

    public bool IsBridge => Thick > 0 && Does != SurfaceEffect.Drop;
    public bool IsOpenAir => Thick > 0 && Does == SurfaceEffect.Drop;
}
