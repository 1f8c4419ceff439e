/*
 * Builds the regular airship and the templates from which its pens and cannon come. Build puts the
 * hull together from one kit and hands the parts to the ZooAirshipRegular on the root, which later
 * lays out sections and carries them with the rigging. Parts that come with a level go through
 * ShipTrim, once for the whole ship and once for the side panel. Cannon, Single and Double are
 * reached by their template paths, so those strings must agree with the ones that Build asks for.
 */
using static Trovano.Shipyard;

namespace Trovano;

/// <summary>The parts of the regular airship and its sections.</summary>
static class RegularShip
{
    static readonly ShipKit kit = ShipKit.Sky;

    /// <summary><c>anchor</c> is the beginning of the visitors' path, in the lane of the first section at the right side.</summary>
    static readonly Vector3 anchor = new(22.5f, 0.1f, -16.8f), gate = new(0, 0.1f, -30);

    /// <summary>Where the left pen of a section will be.</summary>
    static readonly Vector3 leftPen = new(-10, 0, 6);

    /// <summary>
    /// Both are local: the first to the stern hull, the second to the engines that form the side
    /// panel.
    /// </summary>
    static readonly Vector3 sternEngines = new(0, -1, -9), secondEngines = new(0, -4, 14);
    /// <summary>
    /// ShipTrim counts from 0 and shows a part at its level and above, so the second engines stay
    /// hidden through "lvl5" and appear with "lvl6".
    /// </summary>
    const int SecondEnginesFromLevel = 6;

    /// <summary>There it stands neither before the rider nor before what the player puts up at the bow, wherever the camera looks from.</summary>
    static readonly Vector3 shopPlace = new(15.8f, 0, 27.2f);
    const float ShopSize = 0.8f;

    /// <summary>
    /// One method answers to both paths, so a change here alters the ship under either name.
    /// </summary>
    [Template("ZooAirship/ZooAirshipRegular")]
    [Template("ZooAirship/npsZooAirshipRegular")]
    static GameObject Build()
    {
        var root = new GameObject("ZooAirshipRegular");
        var ship = root.Add<ZooAirshipRegular>();
        ship.airshipBack = root.Add(kit.Hull(HullPart.Stern));
        ship.airshipBack.Add(ShipParts.Engines()).LocalPosition = sternEngines;
        ship.airshipFront = Bow(root, ship);
        (ship.shipFrontGRPTrans, ship.shipBackGRPTrans) = (ship.airshipFront, ship.airshipBack);
        ship.bareDeck = root.Add(kit.Hull(HullPart.Section));
        ship.bareDeck.Add(kit.Shadowless("flowerGarden")).LocalPosition = leftPen;
        // The left pen mirrored across the middle of the ship: X becomes 10, Z stays 6.
        ship.bareDeck.Add(kit.Shadowless("penEmpty")).LocalPosition = leftPen with { X = -leftPen.X };
        // Holds no balloons yet. Carry hangs them when the ship's PostConstruct knows the number
        // of sections.
        ship.rigging = root.Add(new GameObject("rigging")).Add<Rigging>();
        ship.cloudsRoot = root.Add(Sky());

        ship.epicEnclosure = EpicPen.AddTo(root);

        ship.airshipSidesPrefab = SidePanel();
        ship.breedingEnclosurePrefab = EnclosureTemplates.BreedingPen(kit.Prop("nestPen"), GenusName.buffalo);
        ship.cannonPrefab = Resources.Template("ZooAirship/Cannon");
        ship.enclosureSectionSingle = Resources.Template("ZooAirship/Sections/Single");
        ship.enclosureSectionDouble = Resources.Template("ZooAirship/Sections/Double");
        // The index is the fence level, and the simpler fences replace these by the same index, so
        // the order must stay.
        ship.fencePrefabs = [.. Enumerable.Range(0, FenceLevels).Select(static level => kit.Prop($"fence{level}"))];

        // Stern and bow must be in place by now, since their parts are collected here and hidden
        // until their level. The visitor balloon's controller is passed along so that one animator
        // on the root plays both arrivals and levels.
        ship.mapUpgradeElements =
            ShipTrim.AddTo(root, [.. DeckLife.OfStern(ship.airshipBack), .. DeckLife.OfBow(ship.airshipFront)], VisitorBalloon.AddTo(root)).Flashing;
        // ShipTrim.AddTo has just put this animator on the root, so this can't move above it.
        ship.zooAnim = root.Get<Animator>();
        ship.zooAnchorNode = Mark(root, "zooAnchorNode", anchor);
        ship.punterSpawnPoint = Mark(root, "punterSpawnPoint", gate);
        Equip(root, ship);
        return root;
    }

    /// <summary>What is around the ship: clouds, balloons and birds, at the places that the hull doesn't hide from the camera.</summary>
    static GameObject Sky()
    {
        var sky = new GameObject("clouds");
        sky.Add<PassingScenery>(static p => (p.seed, p.rows) = (4,
        [
            new(ShipParts.Cloud, Count: 6, new(-44, -56), Scatter: 10, Size: 0.95f), new(ShipParts.Cloud, 8, new(10, -92), 18, 1.4f),
            new(ShipParts.Cloud, 5, new(68, -46), 16, 1.2f), new(ShipParts.Cloud, 3, new(125, -60), 22, 1.9f),
            new(ShipParts.HotAirBalloon, 4, new(-50, -32), 4, 0.75f), new(ShipParts.HotAirBalloon, 5, new(66, -16), 10, 0.95f),
        ]));
        // One bird leads; the other two fly 5 to either side and 4 behind.
        sky.Add(PassingBirds.Build("crane", count: 3, size: 1.5f));
        return sky;
    }

    static GameObject Bow(GameObject root, ZooAirshipBase ship)
    {
        var bow = root.Add(kit.Hull(HullPart.Bow));
        ship.cannonRoot = Mark(bow, "cannonRoot", ShipParts.CannonPlace);
        Put(bow, ZooShop.Build(kit.Prop("shopStall")), shopPlace, size: ShopSize);
        AddFairground(bow, kit, new(-14.5f, 24.5f));
        return bow;
    }

    static GameObject SidePanel()
    {
        var panel = ShipParts.Engines();
        var second = panel.Add(ShipParts.Engines());
        second.LocalPosition = secondEngines;
        var trim = ShipTrim.AddTo(panel, [(SecondEnginesFromLevel, second)]);
        // Flashing has an empty entry in front, so the engines of level 6 are found at index 7.
        return panel.And<UpgradeFlashReferences>(flash => flash.upgradeItems = trim.Flashing);
    }

    [Template("ZooAirship/Cannon")]
    static GameObject Cannon() => Shipyard.Cannon(kit);

    [Template("ZooAirship/Sections/Single")]
    static GameObject Single() => Deck<ZooAirshipEnclosureSection_Single>().Object;

    /// <summary>
    /// The same place as the flower garden on the bare deck.
    /// </summary>
    [Template("ZooAirship/Sections/Double")]
    static GameObject Double() => WithGarden(Deck<ZooAirshipEnclosureSection_Double>(), kit, leftPen);

    static T Deck<T>() where T : ZooAirshipEnclosureSection, new() =>
        Section<T>(kit, (0, "railBunting"), (5, "railFlowers"), (10, "hullShields"), (15, "railFlags"), (20, "hullWings"));
}
