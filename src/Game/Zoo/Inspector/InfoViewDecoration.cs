/*
 * Shows the decorations for the selected pen, and lets the player put one up or get one for the
 * tokens of an event. UpdateView fills a shelf with items, then leads to the one a guide asks for
 * or marks the one that is up. An event sets selectDecoration, and OnExchangeClick and
 * OnReplaceClick work on that choice. Decorations.TakeOff runs before each refill and when the tab
 * is disabled.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The decorations that the pens of a species can have.</summary>
public sealed class InfoViewDecoration : InfoViewBase
{
    /// <summary>The width of the line that tells how many animals there are, while the flag with the pen's level stands at its end.</summary>
    const float BesideTheFlag = 320;

    public Text currentLevelText = null!, tokenText = null!;
    public Image tokenIcon = null!;
    public GameObject tokenTextPanel = null!, content = null!;

    public DecorationItemUI? selectDecoration { get; private set; }
    DecorationWholeData? decorationWholeData;
    List<DecorationItemUI> decorationItemUIs = [];

    static DecorationManager Decorations => DecorationManager.Instance;

    public static InfoViewDecoration Build()
    {
        var root = Kit.Box("DecorationsView").And<ReadsInOrder>();
        var view = root.Add<InfoViewDecoration>(static v => v.viewType = InfoViewType.Decorations);
        root.With(
            DecorationShelf.Build(out view.content).Fill(),
            Kit.Flag("", Hue.Violet, "Level").At(TopRight, 0, 108, 108, 27).Is(out view.currentLevelText),
            Kit.Panel("Tokens", Look.Glass).At(TopLeft, 176, 117, 118, 34).Hidden().Is(out view.tokenTextPanel).With(
                Kit.Icon("Icon", "star", 42).At(Left, -10, 0).Is(out view.tokenIcon),
                Kit.Text("Number", "", Theme.Number.At(22)).Fill(34, 0, 6, 0).Is(out view.tokenText)));
        return view;
    }

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.REFRESH_DECORATION_SELECT_STATE, UpdateSelectState);
    public override void OnDisable() => Decorations.TakeOff();

    /// <summary>
    /// The event carries the chosen item, or null for none. The marks of all items on the shelf are
    /// cleared here, whichever was chosen.
    /// </summary>
    void UpdateSelectState(EventData? data)
    {
        selectDecoration = EventDataUtils.GetValue<DecorationItemUI?>(data, null);
        foreach (var item in decorationItemUIs) item.SetSelectState(false);
    }

    public override void OnTabPressed()
    {
        Airship?.DeselectAnimals();
        AudioGlobal.SwitchEnclosure();
    }

    public override void UpdateView()
    {
        if (Pen is not { animalMeta: { } species } pen) return;
        Decorations.TakeOff();
        ShowHabitat(species);
        int level = Zoo.GetGenusUpgradeLevel(species.genusName);
        currentLevelText.Value = $"{Texts.Get("level")} {level}";
        // The flag is the parent of this text, so on level 0 the whole flag goes and not only the
        // words.
        currentLevelText.Object.Parent!.On = level > 0;
        // Show sets the full width before it calls UpdateView, so the line is shortened anew only
        // where the flag stands beside it.
        if (level > 0) infoNumberTamed?.Object.Rect.SetSize(width: BesideTheFlag);
        decorationWholeData = Decorations.GetDecorationWholeData(pen.areaNameEnum);
        // Hidden first, since ShowTokens turns it on again during the fill when a decoration
        // belongs to an event.
        tokenTextPanel.On = false;
        if (decorationWholeData is not { } set) return;
        decorationItemUIs = DecorationShelf.Fill<DecorationItemUI>(content, set, Decorations.decorationItem, (item, decoration) =>
        {
            item.RefreshView(set, level, decoration);
            ShowTokens(decoration.specialEvent);
        });
        // The guide's decoration goes before the one that is up. If it isn't on this shelf, the
        // guide's flag stays set for a later pen and the decoration that is up is shown.
        if (Decorations.isSeleceGuideUI
            && decorationItemUIs.Find(static item => item.GetDecorationConfigId() == Decorations.guideDecorationData?.config.decorationConfigId) is { } wanted)
            LeadTo(wanted);
        else if (decorationItemUIs.Find(item => item.GetDecorationConfigId() == set.GetCurrentEnclosureEquipedDecorationId(pen.genus)) is { } up)
        {
            up.UpdateSelectState();
            DecorationShelf.Reveal(content, up);
        }
    }

    /// <summary>
    /// Where decorations cost tokens, the number of tokens stands in the place of this text. The album shows
    /// how many animals there are, too.
    /// </summary>
    public override void UpdateAnimalCount(AnimalMeta species)
    {
        // The base writes the count together with the value and the album, so the count can only
        // be blanked afterwards.
        base.UpdateAnimalCount(species);
        if (tokenTextPanel.On) infoNumberTamed?.Value = "";
    }

    void ShowTokens(SpecialEventBase? festival)
    {
        if (festival is null) return;
        tokenTextPanel.On = true;
        infoNumberTamed?.Value = "";
        tokenText.Write($"{festival.tokensCollected.Value}");
        if (festival.tokensCollectedIcon is { } token) tokenIcon.Sprite = token;
    }

    static void LeadTo(DecorationItemUI wanted)
    {
        // Cleared once the item is found, so the guide leads the player here a single time and the
        // next refresh goes to the decoration that is up.
        Decorations.isSeleceGuideUI = false;
        wanted.OnSelectClick();
        DecorationShelf.Reveal(wanted.Object.Parent!, wanted);
        if (Viewer?.actionButtonReplace is { } replace) Decorations.PointAtReplace(replace);
    }

    public override void OnExchangeClick()
    {
        // Goes on only for a decoration that belongs to an event and is still locked.
        if (selectDecoration.Live is not { decorationData: { specialEvent: { } festival } wanted } item || wanted.IsUnlock()) return;
        // With 30 tokens and a cost of 50 the player is sent to the gift exchange; with exactly 50
        // he passes. Then an exchange must offer this decoration, or the event menu opens instead.
        // It is unlocked and saved only if SpendTokens succeeds.
        if (festival.tokensCollected.Value < item.costNum)
        {
            AudioGlobal.UIClickDisabled();
            GoTo("GiftExchange");
        }
        else if (festival.FindExchangeWithReward(item.GetDecorationConfigId()) is null) GoTo("");
        else if (festival.SpendTokens(item.costNum))
        {
            item.SetIsUnlock();
            item.UpdateSelectState();
            ShowTokens(festival);
            Cloud.Provider.Storage.Save();
        }
    }

    static void GoTo(string tab)
    {
        UIController.Instance.zoo?.DeselectAll();
        SpecialEventManager.Instance.ShowMenuUI(tab, "");
    }

    public override void OnReplaceClick()
    {
        UpdateDecoration();
        UIController.Instance.inputBlocker?.ReOpenInput();
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.DecorationSwitchTutorial);
    }

    void UpdateDecoration()
    {
        if (selectDecoration.Live is not { decorationData: var chosen } item || Pen is not { } pen) return;
        AudioGlobal.UIConfirm();
        Decorations.UpdateDecorationEnclosure(chosen, pen);
        item.UpdateSelectState();
        Cloud.Provider.Storage.Save();
        Report.Event(ThinkingDataDecorationConstants.EVENT_ORNAMENT, (ThinkingDataDecorationConstants.PK_TO_REPLACE, chosen.DecorationDataId));
    }
}
