namespace Trovano;

/// <summary>The tab of a species' pen, which is either still unknown, or can be built, or grows level by level.</summary>
public sealed partial class InfoViewEnclosure : InfoViewBase
{
    public const int MAX_LEVEL = 9;

    /// <summary>The list of all levels, which covers the rest of the tab.</summary>
    public GameObject? upgradesView;

    public GameObject? body, bodyNoEnclosure, bodyNoAnimal, nextStatObject, maxLevelPanel, upgradeButton, buildButton;
    public Text? animalLocationText, currentLevelText, statText;
    public Text[] levelStats = [];
    public Panel[] levelPanels = [];
    public LevelButton[] levelButtons = [];

    public override void OnCreate() => OstrixEventManager.Instance.Register(OstrixEventKey.PAY_SUBSCRIBE_CHANGE, this, _ => ShowCost());

    /// <summary>
    /// The buttons stand in a row that all tabs share. They are hidden with this tab, or they would sell its
    /// level while another pen is shown. The list of levels would cover the other tabs.
    /// </summary>
    public override void OnDisable()
    {
        CloseLevelInfo();
        buildButton?.On = false;
        upgradeButton?.On = false;
    }

    public override void OnTabPressed() => Airship?.DeselectAnimals();

    public override void UpdateView()
    {
        if (Pen is not { animalMeta: { } species } pen) return;
        CloseLevelInfo();
        OfferRide(pen);
        ShowHabitat(species);
        UpdateAnimalCount(species);
        TellWhoBreeds(species);

        bool known = Zoo.Tamed(species.genusName) > 0, built = species.enclosureBuilt.Value;
        bodyNoAnimal?.On = !known;
        body?.On = known && built;
        bodyNoEnclosure?.On = known && !built;
        buildButton?.On = known && !built && IsForSale;
        upgradeButton?.On = known && built && IsForSale;
        if (!known) animalLocationText?.Value = species.SpawnLocationString;
        else if (built) ShowLevel(Zoo.GetGenusUpgradeLevel(species.genusName));
        else buildButton?.Costs(Zoo.GetBuildCost(species));
    }

    /// <summary>Says where the animals are that are missing in the pen. How many are tamed can still be seen in the album.</summary>
    void TellWhoBreeds(AnimalMeta species)
    {
        var pairs = species.animalVariantsMeta.Where(BreedingManager.Instance.breedingData.IsActiveBreedVariant).ToArray();
        if (pairs.Length > 0) infoNumberTamed?.Value = Texts.Format("inTheNest", Texts.List(pairs.Select(static pair => pair.Name)));
    }

    /// <summary>Only on the first ship: pens of the farther ships earn their levels.</summary>
    static bool IsForSale => !ZooAirshipManager.Instance.IsOnFartherShip;

    /// <summary>Tells how the pen gets its next level.</summary>
    string Hint() => IsForSale ? Texts.Get("nextLevelGives") : ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.OCEAN
        ? Texts.Get("oceanZooEnclosureHint")
        : Texts.Format("spaceEnclosureUpgradeHint", WorldManager.Instance.GetWorldMetaByArea(Pen!.areaNameEnum)?.areaNameLocalized);

    void ShowLevel(int level)
    {
        // A pen that has just been built is on level 0. The number is left out, as the next level shines beside the word.
        currentLevelText?.Value = level > 0 ? $"{Texts.Get("level")} {level}" : Texts.Get("level");
        for (int i = 0; i < levelButtons.Length; i++)
            if (i < level) levelButtons[i].SetUnlocked();
            else if (i == level) levelButtons[i].SetFocus();
            else levelButtons[i].SetLocked();
        bool grows = level < MAX_LEVEL;
        upgradeButton?.On = grows && IsForSale;
        maxLevelPanel?.On = !grows;
        // At the highest level the text stands beside a flag.
        var (from, aside) = (grows ? 18 : 216, grows ? 500 : 300);
        if (Texts.RightToLeft) nextStatObject?.At(Anchor.TopRight, -from, -8, aside, 30);
        else nextStatObject?.At(Anchor.TopLeft, from, -8, aside, 30);
        ShowCost();
        ShowStat(grows ? level : MAX_LEVEL - 1);
    }

    void ShowCost()
    {
        if (Pen?.animalMeta is { enclosureBuilt.Value: true } species && Zoo.GetGenusUpgradeLevel(species.genusName) is < MAX_LEVEL and var level)
            upgradeButton?.Costs(Zoo.GetGenusUpgradeCost(species.upgradeModifiers.ElementAtOrDefault(level), species.area, species));
    }

    /// <summary>Tells what a level teaches the species, and whether it has been reached.</summary>
    public void ShowStat(int level)
    {
        if (Pen is not { } pen) return;
        if (pen.animalMeta is not { } species)
        {
            Log.Error($"Animal meta for '{pen.genus}' couldn't be found");
            return;
        }
        int learned = Zoo.GetGenusUpgradeLevel(species.genusName);
        nextStatObject?.Get<Text>()?.Value = level < learned ? Texts.Format("levelBrought", level + 1)
            : level == learned ? Hint()
            : $"{Texts.Get("level")} {level + 1}:";
        statText?.Value = species.GetLocalisedUpgradeString(level, statText);
        for (int i = 0; i < levelButtons.Length; i++) levelButtons[i].bar?.On = i == level;
    }

    public void ShowLevelInfo()
    {
        if (Pen?.animalMeta is not { } species) return;
        AudioGlobal.UIClick();
        upgradesView?.On = true;
        int level = Zoo.GetGenusUpgradeLevel(species.genusName);
        for (int i = 0; i < levelStats.Length; i++)
        {
            levelStats[i].Value = species.GetLocalisedUpgradeString(i, levelStats[i]);
            levelPanels[i].Hue = i < level ? Hue.Green : i == level ? Hue.Gold : Hue.Pale;
        }
    }

    public void CloseLevelInfo() => upgradesView?.On = false;
}
