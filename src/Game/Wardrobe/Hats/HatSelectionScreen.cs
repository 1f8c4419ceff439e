namespace Trovano;

/// <summary>The tab with all hats in a row. The rider tries on the one in the middle; one that the player does not own is black.</summary>
public sealed class HatSelectionScreen : CharacterEquipmentUIBase
{
    const string Unknown = "???";

    static readonly Vector3 eyeFromRider = new(0, 1.47f, -9.05f);

    /// <summary>Indices in the row: the hat of his own that the player wore last, and the one in the middle.</summary>
    public int startingHat, currentCenterHat;

    public Text hatNameText = null!, collectedCountText = null!, tutorialText = null!, nextRankText = null!;
    public WardrobeRow row = null!;
    public HatButtonUI hatButtonUI = null!;

    readonly List<HatListElement> hatElements = [];

    static HatManager Hats => HatManager.Instance;
    static PlayerCustomizer Looks => PlayerCustomizer.Instance;

    HatListElement Centre => hatElements[currentCenterHat];

    internal static GameObject Build()
    {
        var sheet = Kit.Box("HatSelectionScreen").Fill().Hidden();
        var tab = sheet.Add<HatSelectionScreen>(static t => (t.uiType, t.iconSprite) = (UIType.Hat, "hat"));
        sheet.With(
            WardrobeSheet.Name().Is(out tab.hatNameText), WardrobeSheet.Count().Is(out tab.collectedCountText),
            WardrobeSheet.Row().Is(out tab.row), WardrobeSheet.Words("Way").Is(out tab.tutorialText), WardrobeSheet.Note("NextRank").Is(out tab.nextRankText),
            HatButtonUI.Build(tab).Is(out tab.hatButtonUI));
        tab.row.Centred = tab.TryOn;
        return sheet;
    }

    public override void Show()
    {
        base.Show();
        LookAtTheRider(eyeFromRider);
        CreateHatList();
        if (hatElements.Count == 0) return;
        Looks.SwitchToHat(Looks.hatIndex, save: false, allowRandom: false);
        Move("isRewardStanding");
        startingHat = currentCenterHat = Math.Max(0, GetOrderedIndex(Looks.hatIndex));
        row.Stand(currentCenterHat);
        RefreshCells();
        Describe();
        Report.Hat(HatAnalyticConstants.HAT_MAIN_IN, null);
        Report.Advertisers(HatAnalyticConstants.APPFLYER_OPEN_HAT_UI);
    }

    /// <summary>If the player does not own the hat that he has tried on, the rider gets his own hat back.</summary>
    public override void Hide()
    {
        base.Hide();
        if (hatElements.Count == 0) return;
        // If there are no lassos a hat counts as worn as soon as it is tried on, even one that the player does not own.
        Looks.SwitchToHat(Hats.IsHatUnlocked(Looks.hatIndex) ? Looks.hatIndex : hatElements[startingHat].hatManagerIndex, save: false, allowRandom: true);
        Cloud.Provider.Storage.SaveToDisk();
        Report.Hat(HatAnalyticConstants.HAT_MAIN_SELECT, Hats.WornHatName);
    }

    /// <summary>Fills the row. If it holds the same hats as before, only their order changes.</summary>
    public void CreateHatList()
    {
        if (!Hats.IsHatUnlocked(Looks.hatIndex)) Looks.UpdateModel();
        var hats = Hats.GetHatsOrderered(includeLocked: true);
        if (hats.Count == hatElements.Count && hats.TrueForAll(hat => hatElements.Exists(e => e.hatDef == hat)))
        {
            hatElements.Sort((a, b) => hats.IndexOf(a.hatDef).CompareTo(hats.IndexOf(b.hatDef)));
            row.Sort((a, b) => GethatElementsIndex(a.Id).CompareTo(GethatElementsIndex(b.Id)));
            return;
        }
        hatElements.Clear();
        foreach (var hat in hats)
        {
            string name = hat.Object.Name;
            hatElements.Add(new(hat, Hats.GetHatIndexByDef(hat), WardrobeCell.Of(name, hat.rarity, () => RewardPictures.OfHat(name))));
        }
        row.Fill(hatElements.Select(static e => e.Cell));
    }

    public int GethatElementsIndex(string name) => hatElements.FindIndex(e => e.Cell.Id == name);
    public int GetOrderedIndex(int hatIndex) => hatElements.FindIndex(e => e.hatManagerIndex == hatIndex);

    void TryOn(int place)
    {
        currentCenterHat = place;
        AudioGlobal.UISwitchHat();
        Looks.SwitchToHat(Centre.hatManagerIndex, save: false, allowRandom: !Hats.IsHatUnlocked(Centre.hatManagerIndex));
        RefreshCells();
        Describe();
    }

    void RefreshCells()
    {
        foreach (var hat in hatElements) hat.Cell.Refresh(Hats.IsHatUnlocked(hat.hatManagerIndex), Hats.IsEquiped(hat.hatManagerIndex));
        var (won, all) = Hats.Collection;
        collectedCountText.Write($"{won}/{all}");
    }

    void Describe()
    {
        var hat = Centre.hatDef;
        bool owned = Hats.IsHatUnlocked(Centre.hatManagerIndex);
        (hatNameText.Value, hatNameText.Colour) = (owned ? hat.hatName : Unknown, Hats.rarityColors[hat.rarity]);
        tutorialText.Value = owned ? "" : Texts.Get(HatManager.WayToWin(hat.category));
        nextRankText.Value = !owned && hat.category == HatCategory.standard ? NextRank() : "";
        hatButtonUI.RefreshView(Centre.hatManagerIndex);
    }

    /// <summary>The species with which the player is nearest to the next hat, and how far he is.</summary>
    static string NextRank() =>
        AnimalManager.Instance.GetAnimalsMeta().Where(static species => !Hats.IsMaxLevel(species) && species.hatExperience.Value > 0)
            .MaxBy(static species => Hats.CurrentLevelPercentageComplete(species)) is { } species
            ? $"{Texts.Get(species.LocalizationTermName)} {Hats.GetExperienceInCurrentLevel(species)}/{Hats.GetExperienceRequiredForCurrentLevel(species)}"
            : "";

    public override void EquipOnclick()
    {
        if (!Hats.IsHatUnlocked(Centre.hatManagerIndex)) return;
        int before = Looks.hatIndex;
        Looks.EquipHat();
        if (before != Looks.hatIndex) Deeds.ChangedHats();
        startingHat = currentCenterHat;
        Celebrate();
        RefreshCells();
        Describe();
    }
}
