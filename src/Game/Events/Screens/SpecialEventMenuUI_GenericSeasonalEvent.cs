namespace Trovano;

/// <summary>The page of a festival that is made from its record. The record may name another head for it.</summary>
public sealed class SpecialEventMenuUI_GenericSeasonalEvent : SpecialEventMenuUI_Mission
{
    const string Heads = "Events/GenericSeasonalEvent/UI/MenuUIImageHeaderTabsTopElements/";

    public GameObject? headerParent, defaultHeader;
    public GenericSeasonalSpecialEventMenuUI? genericSeasonalSpecialEventMenuUI;
    public GenericSeasonalEventInjectableMainUIBottomBar? bottomBar;
    public GameObject? mainPanel;

    public override void Initialise(SpecialEventBase owner)
    {
        SwapHeader(owner);
        // The counter at the top was made before the page knew its festival, so it learns here what to count.
        var purse = Object.Find("Counters")!.Child(0);
        purse.Get<PurseCounter>()!.Purse = new("", () => owner.tokensCollected.Value);
        tokenCostIconUI = purse.Find("Icon")!.Get<Image>();
        base.Initialise(owner);
        // A bar without a button would only take room.
        bool hasBar = bottomBar is { startGameButton.On: true } or { buttonClose.On: true };
        bottomBar?.Object.On = hasBar;
        if (hasBar && mainPanel is { } panel) panel.Rect.OffsetMin += new Vector2(0, Pages.FooterHeight - 24);
    }

    void SwapHeader(SpecialEventBase owner)
    {
        if (GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData(owner.eventId) is not { } data) return;
        if (data.BaseData.MenuUILayout is ImageHeaderTabsTopMenuUILayout { HeaderPrefabPath: { Length: > 0 } path } && headerParent is { } place
            && Resources.Template(Heads + path) is { } template && template.Get<GenericSeasonalSpecialEventMainUIHeaderBridge>() is not null)
        {
            defaultHeader?.DestroyNow();
            defaultHeader = template.Copy(parent: place);
            defaultHeader.SiblingIndex = 0;
            var bridge = defaultHeader.Get<GenericSeasonalSpecialEventMainUIHeaderBridge>()!;
            (endText, tokenText, tokenCostIconUI) = (bridge.EndText ?? endText, bridge.TokenText ?? tokenText, bridge.TokenCostIconUI ?? tokenCostIconUI);
            bridge.CloseButton?.Click.Add(this, static page => page.Hide());
            bridge.RulesButton?.Click.Add(this, static page => page.OnDescUIClick());
        }
        defaultHeader?.Get<FestivalHead>()?.Initialise(owner);
        if (defaultHeader?.Get<GenericSeasonalSpecialEventMainUIHeader>() is not { } header) return;
        header.titleText = Object.Find("Panel/Title/Text")!.Get<Text>();
        genericSeasonalSpecialEventMenuUI?.AddInjectable(header);
    }
}
