/*
 * Declares one ride scene for each wall piece, across nine worlds. A method does nothing but hand
 * five values to the inherited Ride: the world, the zone, the piece, the metres and the seed. The
 * methods are private, share no state and don't call one another; the Scene attribute is what
 * marks them as scenes.
 */
namespace Trovano;

/// <summary>
/// Every wall that stands in the middle of a track, as the rider sees it coming. `./play --sheet walls.png Wall/` puts them side by side.
/// </summary>
sealed class WallScenes : LandRides
{
    /// <summary>
    /// The compiler checks the area, but zone and piece are plain strings, so a misspelt "roots"
    /// would still compile. The method is named after the world and the piece; the zone appears
    /// only in the arguments.
    /// </summary>
    [Scene] void JungleRoots() => Ride(Area.jungle, "plain", "roots", metres: 12, seed: 3);
    [Scene] void JungleFallenGiant() => Ride(Area.jungle, "plain", "fallenGiant", metres: 6, seed: 4);
    [Scene] void JungleGallery() => Ride(Area.jungle, "temple", "gallery", metres: 4, seed: 4);
    [Scene] void JungleFallenCourt() => Ride(Area.jungle, "temple", "fallenCourt", metres: 4, seed: 3);
    [Scene] void JungleAltar() => Ride(Area.jungle, "temple", "altar", metres: 20, seed: 4);
    [Scene] void JungleGates() => Ride(Area.jungle, "temple", "gates", metres: 4, seed: 3);

    [Scene] void AlpineTwoRoads() => Ride(Area.alpine, "pass", "twoRoads", metres: 2, seed: 4);
    /// <summary>
    /// Several worlds have a zone called "waterhole", so a zone means something only together with
    /// its area.
    /// </summary>
    [Scene] void AlpineTreeIsland() => Ride(Area.alpine, "waterhole", "treeIsland", metres: 18, seed: 6);

    /// <summary>
    /// Metres are chosen piece by piece, from 1 for the hedges of Olympus to 40 here, so a
    /// neighbour's value cannot simply be copied.
    /// </summary>
    [Scene] void OutbackFallenGum() => Ride(Area.outback, "waterhole", "fallenGum", metres: 40, seed: 4);

    [Scene] void ArcticTwoDrifts() => Ride(Area.arctic, "plain", "twoDrifts", metres: 6, seed: 4);
    [Scene] void ArcticMammoth() => Ride(Area.arctic, "glacier", "mammoth", metres: 20, seed: 4);
    [Scene] void ArcticFork() => Ride(Area.arctic, "glacier", "fork", metres: 32, seed: 4);
    [Scene] void ArcticPressureRidge() => Ride(Area.arctic, "floes", "pressureRidge", metres: 20, seed: 4);

    [Scene] void JurassicObsidian() => Ride(Area.jurassic, "lava", "obsidian", metres: 6, seed: 4);

    [Scene] void OlympusFountain() => Ride(Area.olympus, "plain", "fountain", metres: 20, seed: 4);
    [Scene] void OlympusRaceCourse() => Ride(Area.olympus, "plain", "raceCourse", metres: 8, seed: 4);
    [Scene] void OlympusHedges() => Ride(Area.olympus, "waterhole", "hedges", metres: 1, seed: 4);

    [Scene] void InsectHose() => Ride(Area.insect, "plain", "hose", metres: 6, seed: 4);
    [Scene] void InsectBricks() => Ride(Area.insect, "webs", "bricks", metres: 3, seed: 5);

    [Scene] void GreatwallSecondWall() => Ride(Area.greatwall, "wallway", "secondWall", metres: 6, seed: 4);
    [Scene] void GreatwallPagodaIsland() => Ride(Area.greatwall, "waterhole", "pagodaIsland", metres: 16, seed: 4);

    [Scene] void OceanCoralHedge() => Ride(Area.ocean, "plain", "coralHedge", metres: 6, seed: 4);
    [Scene] void OceanCoralWalls() => Ride(Area.ocean, "trench", "coralWalls", metres: 6, seed: 4);
    [Scene] void OceanTwoWays() => Ride(Area.ocean, "waterhole", "twoWays", metres: 10, seed: 4);
}
