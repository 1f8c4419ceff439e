namespace Trovano;

/// <summary>A part of a world's track, with its own land, animals and pieces.</summary>
public sealed class ZoneDef : IShared
{
    /// <summary>The title as it stands on the gate into the zone, in the language of the moment: a world is kept until the game ends.</summary>
    public string title => Texts.Find(titleTerm) ?? titleTerm;

    public string titleTerm = "";

    public AnimalSpawn[] herdAnimals = [];
    public float metersPerAnimal = 12;

    /// <summary>The piece with the gate that ends the zone. The last zone has none.</summary>
    public LevelChunk? transitionChunk;

    /// <summary>The drawn pieces. Each level of the airship opens more of them, in this order.</summary>
    public LevelChunk[] levelChunks = [];

    /// <summary>Whether each piece has its own ground between its walls. Otherwise the flat one below the camera is seen.</summary>
    public bool createCustomGroundPlane;

    public Skin? groundMaterial;
    public Skin[] groundMaterials = [];

    /// <summary>Small decoration. The chance counts for each cell of a grid, whose size is in metres.</summary>
    public float greebleSpawnChance, greebleGridSize;
    public GameObject[] greebles = [];

    /// <summary>For each of the greebles, which colours of the palette it has.</summary>
    public int[] greebleColourPointers = [];

    /// <summary>
    /// Obstacles on the sections between drawn pieces: the chance for each row of the grid, and the least distance from one to the next.
    /// </summary>
    public float randomObstacleChance, minObstacleDist = 5;
    public GameObject[] randomObstacles = [];

    /// <summary>The colours of everything that stands in the zone, in the order of <see cref="Paint"/>.</summary>
    public Skin[] materialPalette = [];

    public PfxColorDef[] pfxColorPalette = [];

    /// <summary>The colours of effects that the zone's file gives. The others follow from the land.</summary>
    internal Dictionary<string, Colour> effects = [];

    /// <summary>The zone's colours for dust, splashes and splinters, by the name of the material.</summary>
    public Dictionary<string, Colour>? pfxPaletteDict;

    /// <summary>Where its walls and its ground come from: a place of the scenery, and one of that place's zones.</summary>
    public string place = "", land = "";

    /// <summary>Gives the zone the colours of its land. A festival can change them by its dress function.</summary>
    internal void Wear(Func<Skin, Paint, Skin> dress)
    {
        materialPalette = [.. Enum.GetValues<Paint>().Select(paint => dress(Scenery.Skin(place, land, paint), paint))];
        groundMaterial = materialPalette[(int)Paint.Land];
        pfxColorPalette = [.. WorldBuilder.ColoursOfEffects(groundMaterial, effects)];
    }

    public ZoneDef Copy() => (ZoneDef)MemberwiseClone();
}
