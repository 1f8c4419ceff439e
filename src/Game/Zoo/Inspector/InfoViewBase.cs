namespace Trovano;

/// <summary>One tab of the inspector, with what stands in its head.</summary>
public abstract class InfoViewBase : Component
{
    public InfoViewType viewType;

    /// <summary>The tab itself, and how it looks while another tab is open and while it is open.</summary>
    public GameObject? tabRoot, tabUnselected, tabSelected;

    /// <summary>How many skins of the species are tamed, and how much they add to the price of a ticket.</summary>
    public Text? infoNumberTamed, infoCruiseValue;

    /// <summary>Shared by all tabs: the picture and the name of the selected pen or animal.</summary>
    public Image? portrait;
    public Text? title;
    public SkinAlbum? album;

    /// <summary>The box round the value, hidden where there is none to show.</summary>
    public GameObject? worth;

    /// <summary>The arrows to the next pen or animal, also shared by all tabs.</summary>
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
        // Guests and helpers are not tamed, they come by themselves. So the word is left out.
        string? tamed = species.genusName.IsGroup ? "" : Texts.Get("tamed"), who = count < 1 ? null : Texts.Get(species.LocalizationTermPlural);
        infoNumberTamed?.Value = string.IsNullOrEmpty(who) ? $"{count}/{all} {tamed}" : $"{count}/{all} {who} {tamed}";
        infoCruiseValue?.Value = count < 1 ? $"<color=#f00000ff>{value}</color>" : $"+{value}";
        album?.Show(species);
        // A pen that is still a building site brings nothing yet.
        ShowParts(album: true, worth: count < 1 || value > 0);
    }

    /// <summary>Fills the head of the panel for a pen that belongs to no species.</summary>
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

    /// <summary>Called when the large button offers to buy, or to put up, what is picked in this tab.</summary>
    public virtual void OnExchangeClick() { }
    public virtual void OnReplaceClick() { }

    public void UIResponse_CycleLeft() => Cycle(forward: false);
    public void UIResponse_CycleRight() => Cycle(forward: true);

    /// <summary>Selects the next pen or animal. The ship then shows it in the panel.</summary>
    protected virtual void Cycle(bool forward) => Airship?.CycleEnclosures(forward);

    public void Show()
    {
        // The flag beside the decorations makes this line shorter.
        infoNumberTamed?.Object.Rect.SetSize(width: InspectorHead.LineWidth);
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

    /// <summary>Fills the head of the panel for the pen of a species, whose name is a secret until an animal of it was caught.</summary>
    protected void ShowHabitat(AnimalMeta species)
    {
        bool known = Zoo.Tamed(species.genusName) > 0;
        title?.Value = known ? HabitatOf(species) : "???";
        ShowFace(species.animalVariantsMeta.FirstOrDefault(), known);
        OfferOtherPens();
    }

    /// <summary>Makes the large button start a ride, or first choose this pen, so that rides begin on any of its animals.</summary>
    protected static void OfferRide(ZooEnclosureSection pen) => Viewer?.SwitchActionButton(
        !Zoo.IsEnclosureStartingEnclosure(pen) && Zoo.Tamed(pen.genus) > 0 ? ActionButtonType.Ride : ActionButtonType.Play);

    /// <summary>A button that says what it does above what it costs.</summary>
    protected static GameObject Buy(string name, string term, GameObject buttons)
    {
        var button = Kit.Button(name, Hue.Green, "", icon: "coin", sub: "", style: Theme.Big.At(40)).Spends().Main()
            .OnClick(static () => UIController.Instance.zooAnimalInfoPanel?.Upgrade());
        button.Sub.Term = term;
        buttons.Add(button.Hidden());
        return button;
    }
}
