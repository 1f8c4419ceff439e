using static Engine.Anchor;

namespace Trovano;

/// <summary>The page with a tab for each of the four seasons, and the welcome pack below them.</summary>
public sealed class NewUserSaleInterstitialNew : SpecialEventMenuUI_Generic
{
    const float PackHeight = 168, PackFrom = 126;

    Sprite? shownToken;

    [Template("Events/NewUser/UI/Menu")]
    static GameObject Build() => SpecialEventWindow.Page<NewUserSaleInterstitialNew>("homeSeasons", Hue.Green, [new("gift", static () => 0)], static page =>
    {
        var sheets = Content.Read<SavannahSeason[]>(SavannahSeason.File)
            .Select(static (season, place) => (season.Name, SeasonSheet.Build(place), (GameObject?)null)).ToArray();
        var tabs = Pages.Tabs(sheets).Fill(0, 0, 0, PackFrom + PackHeight - 18);
        page.tabView = tabs.GetInChildren<TabView>(hidden: true);
        page.tabView!.Object.Name = NewUserSaleSpecialEvent_SeasonEvent.Tabs;
        var pack = WelcomePackCard.Build().Wide(Bottom, PackFrom, PackHeight, 28, 28);
        page.panels = [.. sheets.Select(static sheet => sheet.Item2.Get<SeasonSheet>()!), pack.Get<WelcomePackCard>()!];
        return [tabs, pack];
    }, static page => Pages.Footer(
        Kit.Button("Start", Hue.Green, "", "play", style: Theme.Big.At(42)).Term("seasonRide").OnClick(page, static p => p.OnActivateMap()), width: 400),
        isWide: true);

    public override void Initialise(SpecialEventBase owner)
    {
        // The counter at the top was made before the page knew its event, so it learns here what to count.
        var purse = Object.Find("Counters")!.Child(0);
        purse.Get<PurseCounter>()!.Purse = new("", () => owner.tokensCollected.Value);
        tokenCostIconUI = purse.Find("Icon")!.Get<Image>();
        base.Initialise(owner);
    }

    public override void Show(string param, int reminSeconds)
    {
        base.Show(param, 0);
        Report.Event(ActivityConstants.EVENT_ID, (ActivityConstants.ACTIVITY_NAME, "newPlayers"));
    }

    /// <summary>Each season has tokens with a picture of their own.</summary>
    public override void OnUpdate()
    {
        base.OnUpdate();
        if (shownToken == specialEvent.tokensCollectedIcon) return;
        shownToken = specialEvent.tokensCollectedIcon;
        UpdateTokenCostIconUI();
    }
}
