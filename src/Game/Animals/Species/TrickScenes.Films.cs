using System.Collections.Frozen;

namespace Trovano;

// What each film needs so that it can be understood.
sealed partial class TrickScenes
{
    enum Angle
    {
        /// <summary>Moves along beside the animal, and shows how high it is.</summary>
        Side,

        /// <summary>Looks along the track from behind, and shows animals that don't run straight.</summary>
        Behind,

        /// <summary>Stands still. The rider comes towards it.</summary>
        Before,

        /// <summary>Moves along beside another animal of steady speed, and shows which one is faster.</summary>
        Race,
    }

    /// <param name="Between">Seconds from one picture to the next.</param>
    /// <param name="From">The stage of anger at which the film begins.</param>
    /// <param name="After">How many seconds after that it begins.</param>
    /// <param name="Thing">An obstacle that stands in the animal's way, "Ahead" metres before it.</param>
    /// <param name="Things">How many of these obstacles there are, one behind the other.</param>
    /// <param name="Other">Another animal that runs ahead of it, or beside it in a race.</param>
    /// <param name="TiresAfter">After so many pictures the animal tires. The others show how its ability ends.</param>
    /// <param name="IsFree">The rider doesn't ride the animal, but only watches it.</param>
    /// <param name="Perch">The thing on which the animal waits.</param>
    readonly record struct Film(Area World, float Between, int From = 0, float After = 0.1f, string? Thing = null, float Ahead = 22, int Things = 1,
        string? Other = null, Angle Angle = Angle.Side, int TiresAfter = Pictures, bool IsFree = false, string? Perch = null);

    static readonly FrozenDictionary<string, Film> films = new Dictionary<string, Film>
    {
        ["pegasus"] = new(Area.olympus, 0.32f),
        ["rooster"] = new(Area.greatwall, 0.2f),
        ["whale"] = new(Area.ocean, 0.24f, Thing: "wreck", Ahead: 46),
        ["greekdragon"] = new(Area.olympus, 0.2f, Thing: "column", Ahead: 42),
        ["kangaroo"] = new(Area.outback, 0.14f),
        ["seahorse"] = new(Area.ocean, 0.2f, After: 2.5f),
        ["seal"] = new(Area.arctic, 0.13f, Thing: "ice", Ahead: 24, Things: 6),
        ["crab"] = new(Area.ocean, 0.48f, Ahead: 88, Angle: Angle.Before, IsFree: true),
        ["dimetrodon"] = new(Area.jurassic, 0.3f, After: 2.6f, IsFree: true),
        ["goat"] = new(Area.alpine, 0.16f, Thing: "logPile"),
        ["monkey"] = new(Area.greatwall, 0.18f, Thing: "drum"),
        ["octopus"] = new(Area.ocean, 0.3f, Thing: "boulder"),
        ["kirin"] = new(Area.greatwall, 0.22f),
        ["hippo"] = new(Area.jungle, 0.08f, Thing: "logPile", Ahead: 40, TiresAfter: 4),
        ["walrus"] = new(Area.arctic, 0.16f, Thing: "ice", Ahead: 16, Things: 6, TiresAfter: 4),
        ["turtle"] = new(Area.olympus, 0.16f, From: 1),
        ["moose"] = new(Area.alpine, 0.1f, Thing: "shrub", Ahead: 16),
        ["raptor"] = new(Area.jurassic, 0.1f, Other: "parasaurolophus0", Ahead: 10),
        ["trex"] = new(Area.jurassic, 0.16f, IsFree: true),
        ["spider"] = new(Area.insect, 0.16f, IsFree: true),
        ["dropbear"] = new(Area.outback, 0.18f, Thing: "logPile"),
        ["dropbear waits"] = new(Area.outback, 0.16f, After: 0, Ahead: 60, Angle: Angle.Before, IsFree: true, Perch: "forkedGum"),
        ["walrus waits"] = new(Area.arctic, 0.18f, After: 0, Ahead: 75, IsFree: true, Perch: "iceBlock"),
        ["griffin"] = new(Area.olympus, 0.25f, After: 2),
        ["shark"] = new(Area.ocean, 0.25f, After: 2.1f),
        ["boar"] = new(Area.jungle, 0.15f, From: 3, Other: "gorilla0", Angle: Angle.Race),
        ["reindeer"] = new(Area.arctic, 0.16f, From: 3, Other: "fox0", Angle: Angle.Race),
        ["wolf"] = new(Area.alpine, 0.15f, From: 3, After: 0.9f, Other: "llama0", Angle: Angle.Race),
        ["pufferfish"] = new(Area.ocean, 0.14f, From: 3, Thing: "boulder", Ahead: 24),
        ["swordfish"] = new(Area.ocean, 0.1f, Thing: "boulder"),
        ["fox"] = new(Area.arctic, 0.18f, From: 3, After: 1.4f),
        ["trout"] = new(Area.ocean, 0.2f, From: 3, After: 2.5f),
        ["penguin"] = new(Area.arctic, 0.25f, From: 1),
        ["pillbug"] = new(Area.insect, 0.2f, From: 2),
        ["wombat"] = new(Area.outback, 0.22f, From: 2),
        ["butterfly"] = new(Area.insect, 0.24f, From: 2),
        ["camel"] = new(Area.outback, 0.26f, After: 0.6f, Angle: Angle.Behind),
        ["chinesedragon"] = new(Area.greatwall, 0.28f, From: 3, After: 3, Angle: Angle.Behind),
        ["hydra"] = new(Area.olympus, 0.12f, From: 3, After: 3, Angle: Angle.Behind),
        ["eel"] = new(Area.ocean, 0.13f, From: 3, After: 1.5f, Angle: Angle.Behind),
        ["panda"] = new(Area.greatwall, 0.08f, Other: "monkey0", Ahead: 10),
        ["dolphin"] = new(Area.ocean, 0.2f),
    }.ToFrozenDictionary();
}
