using Iap = Trovano.ThinkingDataIapConstants;

namespace Trovano;

/// <summary>The stage on which a week's membership is shown and bought: who comes with it, what it gives, and what it costs.</summary>
public sealed partial class SubscribeNewView : WindowScreen
{
    const float GreetingSeconds = 3;

    /// <summary>By its place in the catalogue; -1 before the first.</summary>
    int currentSelectIndex = -1;

    /// <summary>Whose star is being made.</summary>
    string asyncLoadId = "";

    bool wasBought;

    readonly GameWindow trailer = new(nameof(Trailer));

    static SubscribeManager Cards => SubscribeManager.Instance;
    static IReadOnlyList<SubscribeModel> Models => Cards.GetSubscribeList();

    SubscribeModel Model => Models[currentSelectIndex];
    static bool MaySwitch => Cards.subscribeFunctionSwitch.IsOpenSwitchSubscribeUI() && Models.Count > 1;

    /// <summary>A place that the catalogue lacks is the first one. Without a choice there is only that.</summary>
    public void ScrollToIndex(int index)
    {
        if (!MaySwitch || index < 0 || index >= Models.Count) index = 0;
        if (index != currentSelectIndex && Models.Count > 0) Select(index);
    }

    void Turn(int step) => Select((currentSelectIndex + step + Models.Count) % Models.Count);

    void Select(int index)
    {
        currentSelectIndex = index;
        wasBought = SubscribeManager.IsPaidFor(Model);
        left.On = right.On = MaySwitch;
        // Its tab says what the card is called.
        for (int place = 0; place < tabs.ChildCount; place++)
        {
            var tab = tabs.Child(place);
            (tab.On, tab.Find("Selected")!.On, tab.Find("Unselected")!.On) = (MaySwitch || place == index, place == index, place != index);
        }
        rewards.Refill(SubsribeRewardUI.Rows(Model));
        tip.On = false;
        Run(BringTheStar(Model));
        note.Value = "";
        price.Show(Model);
        video.On = FilmPlot.Of(Model.KtplayDeepLink) is not null && Cards.subscribeFunctionSwitch.IsEnableDeeplink(Model.Id);
        var words = SubscribeAnalyticUtils.Of(Model.Id);
        if (words.Tab != "") Report.Event(Iap.IAP_TABS, (Iap.TAB_DISPLAY, words.Tab));
        if (words.Display != "") Report.Event(Iap.EVENT_IAP_SUBSCRIPTION, (words.Display, 1));
        Report.Event(ShopEventConstants.EVENT_IAP_SUBSCRIBE, (SwrvePreloadKey.SUBSCRIBE_DISPLAY, Model.Id));
    }

    /// <summary>Models are made behind the game. Who is ready only when the player looks at something else stays away.</summary>
    Steps BringTheStar(SubscribeModel card)
    {
        asyncLoadId = card.Id;
        var star = ClubStar.Of(card.UiAction);
        var ready = star.Prepare();
        while (!ready.IsCompleted) yield return FrameEnd;
        if (asyncLoadId != card.Id) yield break;
        film.Show(star.Build);
        // Whoever rears in greeting needs the room.
        yield return RealSeconds(GreetingSeconds);
        tip.On = EpicAnimalManager.Instance.IsEnable();
    }

    void ShowPrice(ProductData product, string shown) => note.Value = Texts.Format("Subscribe3DayFreeNote", shown, PlayMoneyNote.InWords(PublisherLink.Publisher.Store.MoneyLeft));

    public override void OnCreate()
    {
        price.Shop.OnProductRefresh += ShowPrice;
        tabs.Refill(Models.Select(Tab));
    }

    public override void OnUpdate()
    {
        if (currentSelectIndex < 0) return;
        bool isBought = SubscribeManager.IsPaidFor(Model);
        note.Object.On = !isBought;
        if (isBought && !wasBought) Celebrate();
        wasBought = isBought;
    }

    /// <summary>Who brings an animal closes the page for its arrival.</summary>
    void Celebrate()
    {
        confetti.On = true;
        AudioGlobal.UIPartyBurst();
        Run(BringTheStar(Model));
    }

    void ShowFilm()
    {
        if (FilmPlot.Of(Model.KtplayDeepLink) is { } film) trailer.Open<Trailer>()?.Play(film, Model.TitleKey);
        var words = SubscribeAnalyticUtils.Of(Model.Id);
        CustomAnalyticUtils.Instance.UpdateAnalyticNum(Iap.VIDEO_CLICK + Model.Id, 1);
        Report.Event(ShopEventConstants.EVENT_IAP_SUBSCRIBE, (SwrvePreloadKey.OPEN_DEEPLINK, Model.Id));
        Report.Event(Iap.IAP_PREVIEW, (Iap.PREVIEW_IAP_NAME, words.Tab));
        Report.Event(Iap.EVENT_IAP_SUBSCRIPTION, (words.Video, 1));
    }

    /// <summary>Other windows may have waited behind it.</summary>
    public override void Close()
    {
        if (IsClosing) return;
        Cards.details.Close();
        trailer.Close();
        base.Close();
        UIPopupManager.Instance.ContinuePopupExecute();
    }
}
