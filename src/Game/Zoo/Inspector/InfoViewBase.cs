namespace Trovano;

/// <summary>One tab of the inspector, with what stands in its head.</summary>
public abstract class InfoViewBase : Component
{
    public InfoViewType viewType;

    /// <summary>The tab itself, with its two faces.</summary>
    public GameObject? tabRoot, tabUnselected, tabSelected;

    /// <summary>How many of the species are tamed, and what they are worth to visitors.</summary>
    public Text? infoNumberTamed, infoCruiseValue;

    /// <summary>Shared by all tabs: the face of whoever is looked at, and his name.</summary>
    public Image? portrait;
    public Text? title;
    public SkinAlbum? album;

    /// <summary>Holds the value, and goes where nobody pays.</summary>
    public GameObject? worth;

    /// <summary>Shared too: the arrows to the next pen or animal.</summary>
    public GameObject? cycleButtons;

    public bool isAvailable = true;
    public bool isShowing { get; private set; }

    protected static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();
    protected static ZooEnclosureSection? Pen => Airship?.selectedEnclosure.Live;
    protected static ZooManager Zoo => ZooManager.Instance;
    protected static AnimalInfoViewer? Viewer => UIController.Instance.zooAnimalInfoPanel.Live;

    public virtual void UpdateCruiseValue()
    {
        if (Pen?.animalMeta is { } species) UpdateAnimalCount(species);
    }

    public virtual void UpdateAnimalCount(AnimalMeta species)
    {
        int count = Zoo.Tamed(species.genusName), all = Zoo.GetGenusAnimalMax(species.genusName, ignoreIapAnimal: true);
        int value = Zoo.GetGenusValue(species.genusName, !SubscribeManager.Instance.subscribeFunctionSwitch.IsIgnoreRadio());
        // Guests and helpers come by themselves.
        string? tamed = species.genusName.IsGroup ? "" : Texts.Get("tamed"), who = count < 1 ? null : Texts.Get(species.LocalizationTermPlural);
        infoNumberTamed?.Value = string.IsNullOrEmpty(who) ? $"{count}/{all} {tamed}" : $"{count}/{all} {who} {tamed}";
        infoCruiseValue?.Value = count < 1 ? $"<color=#f00000ff>{value}</color>" : $"+{value}";
        album?.Show(species);
        // A pen that is still a building site brings nothing yet.
        ShowParts(album: true, worth: count < 1 || value > 0);
    }

    /// <summary>The head of a pen that belongs to no species.</summary>
    protected void ShowHead(string icon, string name, string note, string value = "")
    {
        if (portrait is not null) (portrait.Sprite, portrait.Greyed, portrait.Colour) = (icon, 0, Colour.White);
        title?.Value = name;
        infoNumberTamed?.Value = note;
        infoCruiseValue?.Value = value;
        ShowParts(album: false, worth: value != "");
    }

    void ShowParts(bool album, bool worth)
    {
        this.album?.Object.On = album;
        this.worth?.On = worth;
    }

    public virtual void OnTabPressed() { }
    public virtual void UpdateView() { }
    public virtual void OnShow() { }

    /// <summary>For a tab whose large button trades or puts up what is picked in it.</summary>
    public virtual void OnExchangeClick() { }
    public virtual void OnReplaceClick() { }

    public void UIResponse_CycleLeft() => Cycle(forward: false);
    public void UIResponse_CycleRight() => Cycle(forward: true);

    /// <summary>The new selection comes back to the panel by itself.</summary>
    protected virtual void Cycle(bool forward) => Airship?.CycleEnclosures(forward);

    public void Show()
    {
        UpdateCruiseValue();
        if (isShowing)
        {
            UpdateView();
            return;
        }
        if (!TurnTab(picked: true)) return;
        UpdateView();
        OnShow();
    }

    public void Hide()
    {
        if (isShowing) TurnTab(picked: false);
    }

    bool TurnTab(bool picked)
    {
        if (tabSelected is null || tabUnselected is null)
        {
            Log.Error("View Tabs need to be assigned");
            return false;
        }
        isShowing = picked;
        (Object.On, tabSelected.On, tabUnselected.On) = (picked, picked, !picked);
        if (tabRoot is not null) InspectorTab.Unfold(tabRoot, picked);
        return true;
    }

    public void ToggleTab(bool available)
    {
        isAvailable = available;
        if (tabRoot is null) Log.Error("View Tab Root need to be assigned");
        else tabRoot.On = available;
    }

    protected void ShowFace(AnimalVariantMetaBase? variant, bool known = true)
    {
        if (portrait is not null && variant is not null) AnimalFace.Show(portrait, variant, known);
    }

    protected static string HabitatOf(AnimalMeta species) =>
        Texts.Format("habitatAnimal", species.BeforeHyphen(Texts.Find(species.LocalizationTermName) ?? Texts.Get(species.LocalizationTermSingular)));

    protected void OfferOtherPens() => cycleButtons?.On = Airship?.TotalEnclosureCount > 1;

    /// <summary>The head of a species' pen. Nobody tells the name of an animal that was never caught.</summary>
    protected void ShowHabitat(AnimalMeta species)
    {
        bool known = Zoo.Tamed(species.genusName) > 0;
        title?.Value = known ? HabitatOf(species) : "???";
        ShowFace(species.animalVariantsMeta.FirstOrDefault(), known);
        OfferOtherPens();
    }

    /// <summary>The pen's own button: choose any of its animals, unless that is done.</summary>
    protected static void OfferRide(ZooEnclosureSection pen) => Viewer?.SwitchActionButton(
        !Zoo.IsEnclosureStartingEnclosure(pen) && Zoo.Tamed(pen.genus) > 0 ? ActionButtonType.Ride : ActionButtonType.Play);

    /// <summary>What it does stands above what it costs.</summary>
    protected static GameObject Buy(string name, string term, GameObject buttons)
    {
        var button = Kit.Button(name, Hue.Green, "", icon: "coin", sub: "", style: Theme.Big.At(40)).Spends().Main().OnClick(static () => UIController.Instance.zooAnimalInfoPanel?.Upgrade());
        button.Sub.Term = term;
        buttons.Add(button.Hidden());
        return button;
    }
}
