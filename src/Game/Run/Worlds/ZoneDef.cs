namespace Trovano;

/// <summary>A stretch of a world, with its own land, its own animals and its own pieces of track.</summary>
public sealed class ZoneDef : IShared
{
    /// <summary>As it stands on the gate that leads into it.</summary>
    public string title = "";

    public AnimalSpawn[] herdAnimals = [];
    public float metersPerAnimal = 12;

    /// <summary>Ends the zone; the last one has none.</summary>
    public LevelChunk? transitionChunk;

    /// <summary>A growing airship opens them from the first to the last.</summary>
    public LevelChunk[] levelChunks = [];

    /// <summary>The ground is made for each piece, between its walls; otherwise the camera's flat one is seen.</summary>
    public bool createCustomGroundPlane;

    public Skin? groundMaterial;
    public Skin[] groundMaterials = [];

    /// <summary>Small decoration: the chance for each cell of a grid.</summary>
    public float greebleSpawnChance, greebleGridSize;
    public GameObject[] greebles = [];

    /// <summary>For each of them its colours in the palette.</summary>
    public int[] greebleColourPointers = [];

    /// <summary>Between authored pieces: the chance for each row of that grid, and the least distance from one to the next.</summary>
    public float randomObstacleChance, minObstacleDist = 5;
    public GameObject[] randomObstacles = [];

    /// <summary>The colours of everything that stands here, by <see cref="Paint"/>.</summary>
    public Skin[] materialPalette = [];

    public PfxColorDef[] pfxColorPalette = [];

    /// <summary>What it says about them itself; the rest follows from its land.</summary>
    internal Dictionary<string, Colour> effects = [];

    /// <summary>The zone's own colours for dust, splashes and splinters, by what they are of.</summary>
    public Dictionary<string, Colour>? pfxPaletteDict;

    /// <summary>Whose walls and ground it has: a place of the scenery, and one of its zones.</summary>
    public string place = "", land = "";

    /// <summary>Takes the colours of its land, as they are or in the dress of a festival.</summary>
    internal void Wear(Func<Skin, Paint, Skin> dress)
    {
        materialPalette = [.. Enum.GetValues<Paint>().Select(paint => dress(Scenery.Skin(place, land, paint), paint))];
        groundMaterial = materialPalette[(int)Paint.Land];
        pfxColorPalette = [.. WorldBuilder.ColoursOfEffects(groundMaterial, effects)];
    }

    public ZoneDef Copy() => (ZoneDef)MemberwiseClone();
}
