/*
 * Each scene passes a world, a zone, a piece, a distance and a seed to Ride in LandRides, which
 * does the work. Ride seeds the world before it opens the game, and QuickRun starts in the zone
 * and narrows a zone that has the piece to it alone. The At component then waits until the rider
 * is the given metres past the start of the laid piece, and ends the scene 0.05 seconds later. If
 * that does not happen, the scene ends at 40 seconds. Zones and pieces are matched by exact name,
 * so renaming one means changing it here too.
 */
namespace Trovano;

/// <summary>The most remarkable pieces of each world, each laid right after the first piece of the run.</summary>
sealed class LandScenes : LandRides
{
    /// <summary>
    /// The zone's place in the world's plan sets the head start: index 0 gives 0 metres, index 1
    /// gives 1010, index 2 gives 2010.
    /// </summary>
    [Scene] void ArcticRim() => Ride(Area.arctic, "glacier", "rim", metres: 16, seed: 4);
    [Scene] void ArcticVault() => Ride(Area.arctic, "glacier", "vault", metres: 8, seed: 4);
    [Scene] void ArcticFrozenRiver() => Ride(Area.arctic, "glacier", "frozenRiver", metres: 6, seed: 7);
    [Scene] void ArcticBrokenSea() => Ride(Area.arctic, "floes", "brokenSea", metres: 4, seed: 4);

    /// <summary>
    /// The distance is the least he must have come. At looks only while he rides, so if he is in
    /// the air 2 metres into the piece, the picture waits until he sits on an animal again.
    /// </summary>
    [Scene] void ArcticSealHoles() => Ride(Area.arctic, "floes", "sealHoles", metres: 2, seed: 4);

    [Scene] void OlympusStairOfIslands() => Ride(Area.olympus, "skyroad", "stairOfIslands", metres: 10, seed: 9);
    [Scene] void OlympusThunderSquare() => Ride(Area.olympus, "skyroad", "thunderSquare", metres: 10, seed: 3);
    [Scene] void OlympusColonnade() => Ride(Area.olympus, "skyroad", "colonnade", metres: 12, seed: 12);
    [Scene] void OlympusPromenade() => Ride(Area.olympus, "skyroad", "promenade", metres: 6, seed: 12);

    [Scene] void JungleGreenTunnel() => Ride(Area.jungle, "plain", "greenTunnel", metres: 10, seed: 3);
    [Scene] void JungleStream() => Ride(Area.jungle, "plain", "stream", metres: 10, seed: 3);
    [Scene] void JungleWell() => Ride(Area.jungle, "temple", "well", metres: 8, seed: 3);

    [Scene] void JurassicRibs() => Ride(Area.jurassic, "plain", "ribs", metres: 14, seed: 3);
    [Scene] void JurassicSpine() => Ride(Area.jurassic, "lava", "spine", metres: 10, seed: 8);
    [Scene] void JurassicStarfall() => Ride(Area.jurassic, "lava", "starfall", metres: 16, seed: 3);
    [Scene] void JurassicCaldera() => Ride(Area.jurassic, "lava", "caldera", metres: 10, seed: 7);

    [Scene] void OceanThroughTheWreck() => Ride(Area.ocean, "trench", "throughTheWreck", metres: 2, seed: 3);
    [Scene] void OceanGardenOfFans() => Ride(Area.ocean, "trench", "gardenOfFans", metres: 8, seed: 4);

    [Scene] void OceanSisterShips() => Ride(Area.ocean, "plain", "sisterShips", metres: 2, seed: 4);

    /// <summary>
    /// Ride switches invincibility on, so that what lies on the piece does not end the ride before
    /// the picture.
    /// </summary>
    [Scene] void AlpineLandslide() => Ride(Area.alpine, "pass", "landslide", metres: 8, seed: 5);
    [Scene] void AlpineStoneFall() => Ride(Area.alpine, "pass", "stoneFall", metres: 2, seed: 3);
    [Scene] void AlpineMine() => Ride(Area.alpine, "pass", "mine", metres: 20, seed: 3);
    [Scene] void AlpineHangingBridge() => Ride(Area.alpine, "pass", "hangingBridge", metres: 8, seed: 3);

    [Scene] void GreatwallVolleys() => Ride(Area.greatwall, "wallway", "volleys", metres: 10, seed: 5);
    [Scene] void GreatwallSerpent() => Ride(Area.greatwall, "wallway", "serpent", metres: 8, seed: 2);
    [Scene] void GreatwallBreach() => Ride(Area.greatwall, "wallway", "breach", metres: 8, seed: 4);

    [Scene] void InsectDrain() => Ride(Area.insect, "webs", "drain", metres: 6, seed: 5);

    [Scene] void InsectPetals() => Ride(Area.insect, "plain", "petals", metres: 2, seed: 4);
    [Scene] void OlympusStairs() => Ride(Area.olympus, "plain", "stairs", metres: 2, seed: 4);

    [Scene] void OutbackLongRoad() => Ride(Area.outback, "opal", "longRoad", metres: 2, seed: 9);

    // Things that reach over the track. They must not hide the rider.
    [Scene] void AlpineCableCar() => Ride(Area.alpine, "plain", "cableCar", metres: 12, seed: 4);
    [Scene] void AlpineGallery() => Ride(Area.alpine, "pass", "gallery", metres: 14, seed: 4);
    [Scene] void ArcticSkiJump() => Ride(Area.arctic, "plain", "skiJump", metres: 14, seed: 4);
    /// <summary>
    /// Metres count from the laid piece's own position: if it lies at Z 1100, the picture is due
    /// once the rider reaches 1122.
    /// </summary>
    [Scene] void ArcticBlueHall() => Ride(Area.arctic, "glacier", "blueHall", metres: 22, seed: 4);
    [Scene] void JurassicLavaTube() => Ride(Area.jurassic, "lava", "lavaTube", metres: 22, seed: 4);
    [Scene] void OlympusRainbow() => Ride(Area.olympus, "skyroad", "rainbow", metres: 12, seed: 4);
    [Scene] void OlympusFestoons() => Ride(Area.olympus, "waterhole", "festoons", metres: 8, seed: 4);
    [Scene] void InsectLeafRoof() => Ride(Area.insect, "plain", "leafRoof", metres: 14, seed: 4);
    [Scene] void InsectFlowerPot() => Ride(Area.insect, "plain", "flowerPot", metres: 8, seed: 4);
    [Scene] void InsectRake() => Ride(Area.insect, "plain", "rake", metres: 10, seed: 4);
    [Scene] void InsectBottle() => Ride(Area.insect, "webs", "bottle", metres: 22, seed: 4);
    [Scene] void InsectUmbrella() => Ride(Area.insect, "waterhole", "umbrella", metres: 10, seed: 4);
    [Scene] void GreatwallKite() => Ride(Area.greatwall, "plain", "kite", metres: 10, seed: 5);
    [Scene] void GreatwallCarpGate() => Ride(Area.greatwall, "waterhole", "carpGate", metres: 10, seed: 4);
    [Scene] void OceanSubmarine() => Ride(Area.ocean, "trench", "submarine", metres: 14, seed: 4);
    [Scene] void OceanWhaleBones() => Ride(Area.ocean, "trench", "whaleBones", metres: 10, seed: 4);
    /// <summary>
    /// If no active zone has a piece of this name, QuickRun leaves the zones' pieces as they are,
    /// and the scene may run its full 40 seconds.
    /// </summary>
    [Scene] void OceanNetHole() => Ride(Area.ocean, "waterhole", "netHole", metres: 10, seed: 4);
}
