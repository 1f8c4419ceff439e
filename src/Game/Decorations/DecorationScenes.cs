namespace Trovano;

/// <summary>The zoo in each of the styles of decorations, and the lists to choose from.</summary>
sealed class DecorationScenes : GameScenes
{
    static readonly GenusName[] few = [GenusName.buffalo, GenusName.zebra, GenusName.Parse("lion"), GenusName.Parse("ostrich")];

    static DecorationManager Decorations => DecorationManager.Instance;
    static ZooAirshipBase Ship => ZooAirshipManager.Instance.GetAirship()!;

    [Scene] void AsItCame() => Dressed("sky");
    [Scene] void Sweets() => Dressed("sweets");
    [Scene] void Pirates() => Dressed("pirates");
    [Scene] void Winter() => Dressed("winter");
    [Scene] void Lanterns() => Dressed("lanterns");
    [Scene] void Royal() => Dressed("royal");
    [Scene] void Garden() => Dressed("garden");

    /// <summary>The longest ship, with twenty levels and all decorations put up.</summary>
    [Scene] void LongShip() => Zoo(20, null, 30, (3, static () => Dress("garden")), (1, static () => StepBack(0)));

    [Scene] void Bow() => Zoo(4, few, 18, (3, static () => Dress("lanterns")), (1, static () => Choose(DecorationType.Front)));
    [Scene] void Gate() => Zoo(4, few, 18, (3, static () => Dress("pirates")), (1, static () => Choose(DecorationType.Back)));

    [Scene] void PenList() => Zoo(4, few, 20, (3, static () => Dress("sweets")), (1, static () => Ship.SelectEnclosure(Ship.FirstEnclosure!.Next)),
        (1, static () => UIController.Instance.zooAnimalInfoPanel!.TabSwitchView(InfoViewType.Decorations)));

    /// <summary>The page of a baby whose pen is full: nobody may stand in front of it.</summary>
    [Scene]
    void BabyInACrowd()
    {
        Zoo(4, few, 26, (3, static () => Dress("sweets")), (1, static () => Ship.SelectEnclosure(Ship.FirstEnclosure!.Next)),
            (2, static () => UIController.Instance.zooAnimalInfoPanel!.OnTabPressed_BabyAnimal()));
        foreach (var skin in AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!.animalVariantsMeta)
        {
            ZooManager.Instance.AddDatabaseAnimal(skin.id);
            skin.hasBeenBred.Value = true;
        }
    }

    /// <summary>The page of the badge shop that sells decorations.</summary>
    [Scene] void Shop() => Zoo(4, few, 12, (3, static () =>
    {
        BadgeManager.Instance.EarnBadge(200, "practice");
        BadgeManager.Instance.OpenShop();
        Scene.First<TabView>()!.SwitchTo((int)BadgeKind.ornament);
    }));

    /// <summary>The guide points at the first thing that the player can buy with badges.</summary>
    [Scene] void FirstBadges() => Zoo(6, few, 12, (3, static () =>
    {
        BadgeManager.Instance.EarnBadge(60, "practice");
        BadgeManager.Instance.FollowNotice();
    }));

    /// <summary>The guide asks the player to touch the old decoration at the bow.</summary>
    [Scene] void Guide() => Zoo(6, few, 14, (3, static () =>
    {
        Decorations.UnlockDecoration("Decoration2001");
        BadgeManager.Instance.ShowBadgeNoticeTutorial();
    }));

    /// <summary>The same styles on the ocean ship, in the whale's tank.</summary>
    [Scene] void InTheSea() => Aboard(ZooAirshipType.OCEAN, [6]);
    [Scene] void UnderTheDome() => Aboard(ZooAirshipType.SPACE, [3, 3]);

    void Aboard(ZooAirshipType ship, int[] levels)
    {
        OpenZoo(ship, 12, levels, 1);
        OnBoard(ship,
            (3, static () => Dress("pirates")), (0.5f, static () => Ship.SelectEnclosure(Ship.FirstEnclosure!.Next)),
            (1, static () => UIController.Instance.zooAnimalInfoPanel!.TabSwitchView(InfoViewType.Decorations)));
        Seconds = 36;
    }

    void Dressed(string style) => Zoo(4, few, 24, (3, () => Dress(style)), (1, static () => StepBack(20)));

    static void Choose(DecorationType type) =>
        Decorations.GetAllDecorationSelect().Find(spot => spot.decorationWholeData?.decorationType == type)!.Selected();

    /// <summary>Puts up all decorations of a style, on the ship and on every pen.</summary>
    static void Dress(string style)
    {
        Decorations.UnlockAllDecoration();
        foreach (var set in Decorations.decorationWholeDatas)
        {
            if (set.decorationDatas.Find(d => DecorationStyle.Of(d.config.decorationConfigId)?.Name == style) is not { } wanted) continue;
            if (wanted.IsShip()) Decorations.UpdateDecoration(wanted);
            else
                foreach (var pen in Ship.PenChain)
                    if (pen.areaNameEnum == set.area) Decorations.UpdateDecorationEnclosure(wanted, pen);
        }
    }

    /// <summary>Moves the camera farther away than a player can, and hides all buttons.</summary>
    static void StepBack(float up)
    {
        UIController.Instance.Object.Find("CANVAS")!.On = false;
        CameraTargetZoo.Instance.Enabled = false;
        CameraTargetZoo.Instance.focus!.LocalPosition = ZooView.Nearer(192) + new Vector3(1.5f, up, 0);
    }

    void Zoo(int level, GenusName[]? only, float seconds, params (float, Action)[] plan)
    {
        OpenZoo(level, 2, static _ => 4, only);
        OnBoard(plan);
        Seconds = seconds;
    }
}
