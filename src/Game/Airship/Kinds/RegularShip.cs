namespace Trovano;

/// <summary>What the regular airship and its sections are made of.</summary>
static class RegularShip
{
    const int FenceLevels = 11;

    /// <summary>The lane of the first section, from the right-hand walk on.</summary>
    static readonly Vector3 anchor = new(22.5f, 0.1f, -16.8f), gate = new(0, 0.1f, -30);

    /// <summary>Where the section has no left pen yet.</summary>
    static readonly Vector3 leftPen = new(-10, 0, 6);

    [Template("ZooAirship/ZooAirshipRegular")]
    static GameObject Build()
    {
        var root = new GameObject("ZooAirshipRegular");
        var ship = root.Add<ZooAirshipRegular>();
        ship.airshipBack = root.Add(ShipParts.Hull(HullPart.Stern));
        ship.airshipFront = Bow(root, ship);
        ship.bareDeck = root.Add(ShipParts.Hull(HullPart.Section));
        ship.bareDeck.Add(ShipParts.SidePanel());
        ship.bareDeck.Add(ShipParts.Fairground()).LocalPosition = leftPen;
        ship.bareDeck.Add(ShipParts.Prop("penEmpty")).LocalPosition = leftPen with { X = -leftPen.X };
        ship.rigging = root.Add(new GameObject("rigging")).Add<Rigging>();
        ship.cloudsRoot = root.Add(new GameObject("clouds")).And<ShipSky>();

        ship.airshipSidesPrefab = ShipParts.SidePanel();
        ship.cannonPrefab = Resources.Template("ZooAirship/Cannon");
        ship.enclosureSectionSingle = Resources.Template("ZooAirship/Sections/Single");
        ship.enclosureSectionDouble = Resources.Template("ZooAirship/Sections/Double");
        ship.fencePrefabs = [.. Enumerable.Range(0, FenceLevels).Select(static level => ShipParts.Prop($"fence{level}"))];

        ship.zooAnim = VisitorBalloon.AddTo(root);
        ship.confettiPfx = Burst(root, "Confetti", new(0, 5, -14));
        ship.currencyPfx = [Burst(root, "GoldCoin", new(-4, 4, -14)), Burst(root, "GoldCoin", new(4, 4, -14))];
        ship.zooAnchorNode = Mark(root, "zooAnchorNode", anchor);
        ship.punterSpawnPoint = Mark(root, "punterSpawnPoint", gate);

        (ship.sadEffectPrefab, ship.upgradeEffectsPrefab, ship.upgradeBigEffectsPrefab) = (EffectTemplates.Of("Sad"), EffectTemplates.Of("Upgrade"), EffectTemplates.Of("Upgrade"));
        ship.upgradeAnticipationEffectPrefab = ship.upgradeBigAnticipationEffectPrefab = EffectTemplates.Of("Poof");
        ship.upgradeEffectsOffset = ship.upgradeAnticipationEffectOffset = new(10, 1, 0);
        ship.upgradeBigEffectsOffset = ship.upgradeBigAnticipationEffectOffset = new(20, 1, 0);
        ship.zooItemUpgradeAnimController = PartMoves.PopUp;

        ship.selectionRing = root.Add(SelectionMarks.Ring()).Get<SelectionRing>();
        ship.enclosureSelectionBorder = root.Add(SelectionMarks.Frame(20));
        ship.enclosureBigSelectionBorder = root.Add(SelectionMarks.Frame(40));
        return root;
    }

    static GameObject Bow(GameObject root, ZooAirshipBase ship)
    {
        var bow = root.Add(ShipParts.Hull(HullPart.Bow));
        ship.cannonRoot = Mark(bow, "cannonRoot", ShipParts.CannonPlace);
        return bow;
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
    static GameObject Single() => ShipParts.Hull(HullPart.Section).And<ZooAirshipEnclosureSection_Single>();

    [Template("ZooAirship/Sections/Double")]
    static GameObject Double()
    {
        var deck = ShipParts.Hull(HullPart.Section);
        var free = deck.Add(ShipParts.Fairground());
        free.LocalPosition = leftPen;
        return deck.And<ZooAirshipEnclosureSection_Double>(s => s.missingEnclosureVisual = free);
    }
}
