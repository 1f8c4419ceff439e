namespace Trovano;

/// <summary>What the regular airship and its sections are made of.</summary>
static class RegularShip
{
    const int FenceLevels = 11;

    /// <summary>The lane of the first section, from the right-hand walk on.</summary>
    static readonly Vector3 anchor = new(22.5f, 0.1f, -16.8f), gate = new(0, 0.1f, -30);

    /// <summary>Where the section has no left pen yet.</summary>
    static readonly Vector3 leftPen = new(-10, 0, 6);

    static readonly Vector3 sternEngines = new(0, -1, -9), secondEngines = new(0, -4, 14);
    const int SecondEnginesFromLevel = 6;

    static readonly Vector3 shopPlace = new(8, 0, 27);

    /// <summary>A finger aims at an animal's body, not at its feet.</summary>
    const float TapHeight = 1.2f;

    [Template("ZooAirship/ZooAirshipRegular")]
    [Template("ZooAirship/npsZooAirshipRegular")]
    static GameObject Build()
    {
        var root = new GameObject("ZooAirshipRegular");
        var ship = root.Add<ZooAirshipRegular>();
        ship.airshipBack = root.Add(ShipParts.Hull(HullPart.Stern));
        ship.airshipBack.Add(ShipParts.Engines()).LocalPosition = sternEngines;
        ship.airshipFront = Bow(root, ship);
        (ship.shipFrontGRPTrans, ship.shipBackGRPTrans) = (ship.airshipFront, ship.airshipBack);
        ship.bareDeck = root.Add(ShipParts.Hull(HullPart.Section));
        ship.bareDeck.Add(ShipParts.Fairground()).LocalPosition = leftPen;
        ship.bareDeck.Add(ShipParts.Shadowless(ShipParts.Prop("penEmpty"))).LocalPosition = leftPen with { X = -leftPen.X };
        ship.rigging = root.Add(new GameObject("rigging")).Add<Rigging>();
        ship.cloudsRoot = root.Add(new GameObject("clouds")).And<ShipSky>();

        ship.epicEnclosure = EpicPen.AddTo(root);

        ship.airshipSidesPrefab = SidePanel();
        ship.breedingEnclosurePrefab = EnclosureTemplates.BreedingPen(ShipParts.Prop("nestPen"), GenusName.buffalo);
        ship.cannonPrefab = Resources.Template("ZooAirship/Cannon");
        ship.enclosureSectionSingle = Resources.Template("ZooAirship/Sections/Single");
        ship.enclosureSectionDouble = Resources.Template("ZooAirship/Sections/Double");
        ship.fencePrefabs = [.. Enumerable.Range(0, FenceLevels).Select(static level => ShipParts.Prop($"fence{level}"))];

        ship.mapUpgradeElements = ShipTrim.AddTo(root, [.. DeckLife.OfStern(ship.airshipBack), .. DeckLife.OfBow(ship.airshipFront)], VisitorBalloon.AddTo(root)).Flashing;
        ship.zooAnim = root.Get<Animator>();
        ship.confettiPfx = Burst(root, "GrandConfetti", new(0, 9, -19));
        ship.currencyPfx = [Burst(root, "GoldCoin", new(-4, 4, -19)), Burst(root, "GoldCoin", new(4, 4, -19))];
        ship.zooAnchorNode = Mark(root, "zooAnchorNode", anchor);
        ship.punterSpawnPoint = Mark(root, "punterSpawnPoint", gate);

        (ship.sadEffectPrefab, ship.upgradeEffectsPrefab, ship.upgradeBigEffectsPrefab) = (EffectTemplates.Of("Sad"), EffectTemplates.Of("PenBuilt"), EffectTemplates.Of("BigPenBuilt"));
        (ship.upgradeAnticipationEffectPrefab, ship.upgradeBigAnticipationEffectPrefab) = (EffectTemplates.Of("PenWorks"), EffectTemplates.Of("BigPenWorks"));
        ship.upgradeEffectsOffset = ship.upgradeAnticipationEffectOffset = new(10, 1, 0);
        ship.upgradeBigEffectsOffset = ship.upgradeBigAnticipationEffectOffset = new(20, 1, 0);
        ship.zooItemUpgradeAnimController = PartMoves.PopUp;

        ship.clickPlaneOffset = new(0, TapHeight, 0);
        ship.selectionRing = root.Add(SelectionMarks.Ring()).Get<SelectionRing>();
        ship.enclosureSelectionBorder = root.Add(SelectionMarks.Frame(20));
        ship.enclosureBigSelectionBorder = root.Add(SelectionMarks.Frame(40));
        return root;
    }

    static GameObject Bow(GameObject root, ZooAirshipBase ship)
    {
        var bow = root.Add(ShipParts.Hull(HullPart.Bow));
        ship.cannonRoot = Mark(bow, "cannonRoot", ShipParts.CannonPlace);
        bow.Add(ZooShop.Build()).LocalPosition = shopPlace;
        return bow;
    }

    static GameObject SidePanel()
    {
        var panel = ShipParts.Engines();
        var second = panel.Add(ShipParts.Engines());
        second.LocalPosition = secondEngines;
        var trim = ShipTrim.AddTo(panel, [(SecondEnginesFromLevel, second)]);
        return panel.And<UpgradeFlashReferences>(flash => flash.upgradeItems = trim.Flashing);
    }

    static Particles Burst(GameObject root, string style, Vector3 at)
    {
        var burst = root.Add(new GameObject(style)).Add<Particles>(p => (p.Style, p.PlaysWhenShown) = (ParticleStyle.Of(style), false));
        burst.LocalPosition = at;
        return burst;
    }

    static GameObject Mark(GameObject on, string name, Vector3 at)
    {
        var mark = on.Add(new GameObject(name));
        mark.LocalPosition = at;
        return mark;
    }

    [Template("ZooAirship/Cannon")]
    static GameObject Cannon()
    {
        var cannon = ShipParts.Cannon();
        var launch = cannon.Find("cannonBarrel/launch");
        var fired = cannon.Add<ZooAirshipCannon>(c => c.cannonLaunchParent = launch);
        // Who taps it finds out what it is loaded with between two runs.
        cannon.Add<Collider>(static c => (c.Shape, c.Radius, c.Centre) = (Shape.Sphere, 3, new(0, 2, 0)));
        cannon.Add<ObjectButton>().Click.Add(fired, static c => c.Salute());
        return cannon;
    }

    [Template("ZooAirship/Sections/Single")]
    static GameObject Single() => Section<ZooAirshipEnclosureSection_Single>().Object;

    [Template("ZooAirship/Sections/Double")]
    static GameObject Double()
    {
        var section = Section<ZooAirshipEnclosureSection_Double>();
        section.missingEnclosureVisual = section.Object.Add(ShipParts.Fairground());
        section.missingEnclosureVisual.LocalPosition = leftPen;
        return section.Object;
    }

    static T Section<T>() where T : ZooAirshipEnclosureSection, new()
    {
        var deck = ShipParts.Hull(HullPart.Section);
        var trim = ShipTrim.AddTo(deck, DeckLife.OfSection(deck));
        return deck.Add<T>(section => section.mapUpgradeElements = trim.Flashing);
    }
}
