namespace Trovano;

/// <summary>The panel about the selected pen or animal. Each of its tabs shows one side of it, and one button below them starts the ride.</summary>
public sealed partial class AnimalInfoViewer : Component
{
    public InfoViewBase[] infoViews = [];

    ZooEnclosureSection? lastSelectedEnclosure;
    InfoViewType lastViewShown;

    public bool isShowing { get; private set; }

    static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();

    public override void OnCreate()
    {
        EnergyManager.Instance.OnEnergyChanged += RefreshActionButton;
        EnergyManager.Instance.OnOceanCooldown += RefreshActionButton;
    }

    public override void OnDestroy()
    {
        if (EnergyManager.Existing is not { } energy) return;
        energy.OnEnergyChanged -= RefreshActionButton;
        energy.OnOceanCooldown -= RefreshActionButton;
    }

    /// <summary>Also called when another screen that hid the panel for a while has gone.</summary>
    public override void OnEnable()
    {
        FilterTabs(lastSelectedEnclosure);
        if (isShowing) GetInfoView(lastViewShown)?.Show();
    }

    public void Show(InfoViewType viewType, ZooEnclosureSection? selectedEnclosure)
    {
        if (!selectedEnclosure.Alive) return;
        // The list of decorations for bow and stern would lie over this panel. Closing it also takes off what was only tried on.
        DecorationManager.Instance.HideShipInfo();
        if (selectedEnclosure == lastSelectedEnclosure)
        {
            SwitchView(viewType);
            return;
        }
        lastSelectedEnclosure = selectedEnclosure;
        FilterTabs(selectedEnclosure);
        // When the player goes on to another pen, his tab stays open, but not a tab about one animal: no animal of the new pen is selected yet.
        SwitchView(isShowing && lastViewShown is not (InfoViewType.Animal or InfoViewType.BabyAnimal) ? lastViewShown : viewType);
        isShowing = true;
    }

    public void Hide()
    {
        lastSelectedEnclosure = null;
        isShowing = false;
        foreach (var view in infoViews)
        {
            view.Hide();
            view.isAvailable = true;
        }
        UIController.Instance.zoo.Live?.LayerAnimalInfo(false);
    }

    public InfoViewBase? GetInfoView(InfoViewType viewType) => Array.Find(infoViews, v => v.viewType == viewType);

    public void SwitchView(InfoViewType viewType)
    {
        UIController.Instance.zoo.Live?.LayerAnimalInfo(true);
        if (GetInfoView(viewType) is not { } chosen) return;
        if (!chosen.isAvailable) chosen = GetInfoView(GetEnclosureViewType()) ?? chosen;
        foreach (var view in infoViews)
            if (view != chosen) view.Hide();
        chosen.Show();
        lastViewShown = chosen.viewType;
    }

    public void TabSwitchView(InfoViewType viewType)
    {
        if (GetInfoView(viewType) is not { } view) return;
        AudioGlobal.UIClick();
        view.OnTabPressed();
        SwitchView(viewType);
    }

    public void OnTabPressed_Enclosure() => TabSwitchView(GetEnclosureViewType());
    public void OnTabPressed_Hats() => TabSwitchView(InfoViewType.Hats);
    public void OnTabPressed_BabyAnimal() => TabSwitchView(InfoViewType.BabyAnimal);
    public void OnTabPressed_Decorations() => TabSwitchView(InfoViewType.Decorations);

    public void OnTabPressed_Animal()
    {
        if (Airship?.selectedEnclosure is { Alive: true, animalList.Count: > 0 }) TabSwitchView(InfoViewType.Animal);
    }

    public InfoViewType GetEnclosureViewType()
    {
        if (Airship is not { selectedEnclosure: { } pen } ship) return InfoViewType.Enclosure;
        if (pen == ship.breedingEnclosure) return InfoViewType.BreedingEnclosure;
        if (ship is not ZooAirshipRegular) return InfoViewType.Enclosure;
        return pen.IsPark() ? InfoViewType.Park : IsSpecial(pen) ? InfoViewType.SpecialEnclosure : InfoViewType.Enclosure;
    }

    static bool IsSpecial(ZooEnclosureSection pen) => pen.genus.IsAnyOf(GenusName.epic, GenusName.vip, GenusName.evolution);

    /// <summary>Shows only the tabs that have something to tell about this pen.</summary>
    public void FilterTabs(ZooEnclosureSection? enclosure)
    {
        if (!enclosure.Alive) return;
        var own = GetEnclosureViewType();
        bool isPlain = own == InfoViewType.Enclosure;
        int animals = ZooManager.Instance.Tamed(enclosure.genus);
        // An animal that breeds is not in its own pen.
        int atHome = animals - (BreedingManager.Instance.breedingData.IsActiveBreedGenusName(enclosure.genus) ? 1 : 0);
        foreach (var view in infoViews)
            view.ToggleTab(view.viewType switch
            {
                InfoViewType.Animal => atHome > 0 && (isPlain || own == InfoViewType.SpecialEnclosure),
                InfoViewType.Hats => atHome > 0 && isPlain,
                InfoViewType.BabyAnimal => isPlain && ZooManager.Instance.GetCompanionCountByGenus(enclosure.genus) > 0,
                InfoViewType.Decorations => isPlain && animals > 0 && enclosure.animalMeta?.enclosureBuilt.Value == true,
                InfoViewType.AnimalProperty => true,
                _ => view.viewType == own,
            });
    }
}
