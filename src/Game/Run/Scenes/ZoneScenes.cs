/*
 * Declares one ride scene for each zone of ten worlds: five for the savannah and three for each of
 * the others. As in WallScenes, a method only passes world, zone, piece, metres and seed to the
 * inherited Ride, and the Scene attribute marks it. No state is shared, so changing one scene's
 * values leaves the others as they are.
 */
namespace Trovano;

/// <summary>
/// Each zone of each world, by its most typical piece. `./play --sheet lands.png Zone/` puts them side by side, in colour and in grey.
/// </summary>
sealed class ZoneScenes : LandRides
{
    /// <summary>
    /// Area.Savannah has a capital where the other worlds begin with a small letter, and C# tells
    /// the two apart.
    /// </summary>
    [Scene] void Savannah1() => Ride(Area.Savannah, "plain", "prideRock", metres: 6, seed: 3);
    [Scene] void Savannah2() => Ride(Area.Savannah, "canyon", "arches", metres: 6, seed: 3);
    [Scene] void Savannah3() => Ride(Area.Savannah, "waterhole", "elephantsBath", metres: 6, seed: 3);
    [Scene] void Savannah4() => Ride(Area.Savannah, "grove", "avenue", metres: 6, seed: 3);
    [Scene] void Savannah5() => Ride(Area.Savannah, "embers", "lavaField", metres: 6, seed: 3);

    /// <summary>
    /// The number in a name counts the zones within a world and doesn't say which zone it is.
    /// Number 1 is "plain" in every world, but number 2 differs: "temple" here, "pass" in Alpine2,
    /// "trench" in Ocean2.
    /// </summary>
    [Scene] void Jungle1() => Ride(Area.jungle, "plain", "hollowTrunk", metres: 14, seed: 3);
    [Scene] void Jungle2() => Ride(Area.jungle, "temple", "ropeBridges", metres: 8, seed: 6);
    [Scene] void Jungle3() => Ride(Area.jungle, "waterhole", "waterfall", metres: 6, seed: 3);

    [Scene] void Alpine1() => Ride(Area.alpine, "plain", "hamlet", metres: 6, seed: 3);
    [Scene] void Alpine2() => Ride(Area.alpine, "pass", "hairpin", metres: 4, seed: 3);
    [Scene] void Alpine3() => Ride(Area.alpine, "waterhole", "jetty", metres: 8, seed: 3);

    [Scene] void Outback1() => Ride(Area.outback, "plain", "saltPan", metres: 6, seed: 3);
    [Scene] void Outback2() => Ride(Area.outback, "opal", "shafts", metres: 4, seed: 2);
    [Scene] void Outback3() => Ride(Area.outback, "waterhole", "skullGate", metres: 4, seed: 3);

    [Scene] void Arctic1() => Ride(Area.arctic, "plain", "iglooVillage", metres: 6, seed: 3);
    [Scene] void Arctic2() => Ride(Area.arctic, "glacier", "crevasse", metres: 4, seed: 6);
    /// <summary>
    /// The third zone is "floes" here, while the third scene of every other world rides through
    /// "waterhole".
    /// </summary>
    [Scene] void Arctic3() => Ride(Area.arctic, "floes", "frozenShip", metres: 6, seed: 3);

    [Scene] void Jurassic1() => Ride(Area.jurassic, "plain", "ribs", metres: 6, seed: 3);
    [Scene] void Jurassic2() => Ride(Area.jurassic, "lava", "lavaRiver", metres: 4, seed: 5);
    [Scene] void Jurassic3() => Ride(Area.jurassic, "waterhole", "sunkRibs", metres: 6, seed: 3);

    [Scene] void Olympus1() => Ride(Area.olympus, "plain", "colonnades", metres: 8, seed: 3);
    /// <summary>
    /// Seed 3 is used throughout, except in some of the second zones, such as 9 here and 2 in
    /// Outback2. Keep such a value with its piece when lines are copied.
    /// </summary>
    [Scene] void Olympus2() => Ride(Area.olympus, "skyroad", "twoBridges", metres: 10, seed: 9);
    [Scene] void Olympus3() => Ride(Area.olympus, "waterhole", "spring", metres: 6, seed: 3);

    [Scene] void Insect1() => Ride(Area.insect, "plain", "snail", metres: 8, seed: 3);
    /// <summary>
    /// Zone and piece happen to have the same name. The first "webs" is the zone, which WallScenes
    /// also rides through for its "bricks"; the second is the piece.
    /// </summary>
    [Scene] void Insect2() => Ride(Area.insect, "webs", "webs", metres: 6, seed: 8);
    [Scene] void Insect3() => Ride(Area.insect, "waterhole", "frog", metres: 6, seed: 3);

    [Scene] void Greatwall1() => Ride(Area.greatwall, "plain", "moonGate", metres: 6, seed: 3);
    [Scene] void Greatwall2() => Ride(Area.greatwall, "wallway", "stairs", metres: 2, seed: 4);
    [Scene] void Greatwall3() => Ride(Area.greatwall, "waterhole", "zigzagBridge", metres: 6, seed: 3);

    [Scene] void Ocean1() => Ride(Area.ocean, "plain", "reefArch", metres: 8, seed: 3);
    [Scene] void Ocean2() => Ride(Area.ocean, "trench", "abyss", metres: 8, seed: 4);
    [Scene] void Ocean3() => Ride(Area.ocean, "waterhole", "stalkAvenue", metres: 6, seed: 3);
}
