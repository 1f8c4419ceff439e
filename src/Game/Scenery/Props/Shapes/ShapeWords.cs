/*
 * Links the word for a shape in a prop's row to the method that adds it. The methods share one
 * signature, so whoever looks up a word can call the result with a Shaping and needs no knowledge
 * of the shape. A second list names the words whose numbers have to be read as places.
 */
using System.Collections.Frozen;

namespace Trovano;

/// <summary>Every shape that a row of a prop can name.</summary>
static class ShapeWords
{
    /// <summary>The numbers of these shapes are places. For all other shapes they are sizes.</summary>
    public static readonly string[] ToldByPlaces = ["post", "sheet", "rope", "bunting"];

    /// <summary>
    /// The keys are what rows are matched against, with upper and lower case kept apart, and they
    /// needn't resemble the method: "tree" is Trees.Round and "balloon" is Balloons.Round. A new
    /// shape needs an entry here, and one in ToldByPlaces too if its numbers are places. Take care
    /// with a word that exists already: in this form of initializer a repeated key replaces the
    /// earlier entry without an error.
    /// </summary>
    public static readonly FrozenDictionary<string, ShapeWord> All = new Dictionary<string, ShapeWord>
    {
        ["box"] = Carpentry.Box,
        ["post"] = Carpentry.Post,
        ["roof"] = Carpentry.Roof,
        ["wheel"] = Carpentry.Wheel,
        ["arch"] = Carpentry.Arch,
        ["ball"] = Carpentry.Ball,
        ["sheet"] = Cloth.Sheet,
        ["rope"] = Cloth.Rope,
        ["bunting"] = Cloth.Bunting,
        ["stone"] = Stones.Stone,
        ["strata"] = Stones.Strata,
        ["mound"] = Stones.Mound,
        ["bush"] = Plants.Bush,
        ["thicket"] = Foliage.Thicket,
        ["tuft"] = Plants.Tuft,
        ["flower"] = Plants.Flower,
        ["sunflower"] = Plants.Sunflower,
        ["reed"] = Plants.Reed,
        ["fern"] = Plants.Fern,
        ["cactus"] = Plants.Cactus,
        ["stalks"] = Farmland.Stalks,
        ["sward"] = Farmland.Sward,
        ["patchwork"] = Farmland.Patchwork,
        ["acacia"] = Trees.Acacia,
        ["baobab"] = Trees.Baobab,
        ["tree"] = Trees.Round,
        ["poplar"] = Trees.Poplar,
        ["palm"] = Trees.Palm,
        ["deadtree"] = Trees.Dead,
        ["pine"] = Trees.Pine,
        ["coral"] = SeaPlants.Coral,
        ["kelp"] = SeaPlants.Kelp,
        ["seafan"] = SeaPlants.Fan,
        ["starfish"] = SeaPlants.Starfish,
        ["cone"] = Cones.Cone,
        ["crack"] = GroundShapes.Crack,
        ["craze"] = GroundShapes.Craze,
        ["pool"] = Waters.Pool,
        ["stream"] = Waters.Stream,
        ["river"] = GroundShapes.River,
        ["patch"] = GroundShapes.Patch,
        ["turf"] = GroundShapes.Turf,
        ["disc"] = GroundShapes.Disc,
        ["star"] = GroundShapes.Star,
        ["zeppelin"] = Balloons.Zeppelin,
        ["hotair"] = Balloons.HotAir,
        ["balloon"] = Balloons.Round,
        ["parasol"] = Balloons.Parasol,
        ["cloud"] = FarShapes.Cloud,
        ["cumulus"] = Cumulus.Heap,
        ["plain"] = FarShapes.Plain,
        ["peak"] = FarShapes.Peak,
        ["hill"] = FarShapes.Hill,
        ["curtain"] = Veils.Curtain,
        ["shaft"] = Veils.Shaft,
        ["nebula"] = Veils.Nebula,
        ["planet"] = Heavens.Planet,
        ["halo"] = Heavens.Halo,
        ["dome"] = Heavens.Dome,
    }.ToFrozenDictionary();
}
