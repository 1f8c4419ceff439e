using Iap = Trovano.ThinkingDataIapConstants;

namespace Trovano;

/// <summary>The stage on which a week's membership is shown and bought: its animal, what it gives, and its price.</summary>
public sealed partial class SubscribeNewView : WindowScreen
{
    const float GreetingSeconds = 3;

    /// <summary>The index in the catalogue; -1 before the first is chosen.</summary>
    int currentSelectIndex = -1;

    /// <summary>The id of the membership whose animal is being built.</summary>
    string asyncLoadId = "";

    bool wasBought;

    readonly GameWindow trailer = new(nameof(Trailer));

    static SubscribeManager Cards => SubscribeManager.Instance;
    static IReadOnlyList<SubscribeModel> Models => Cards.GetSubscribeList();

    SubscribeModel Model => Models[currentSelectIndex];
    static bool MaySwitch => Cards.subscribeFunctionSwitch.IsOpenSwitchSubscribeUI() && Models.Count > 1;

    /// <summary>Shows a membership. An unknown index shows the first one, and so does every index if the player can't choose between them.</summary>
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
        // The name of the membership is on its tab.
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

    /// <summary>
    /// Brings the animal onto the stage. It is built on another thread, and is not shown if the player has chosen another membership meanwhile.
    /// </summary>
    Steps BringTheStar(SubscribeModel card)
    {
        asyncLoadId = card.Id;
        var star = ClubStar.Of(card.UiAction);
        var ready = star.Prepare();
        while (!ready.IsCompleted) yield return FrameEnd;
        if (asyncLoadId != card.Id) yield break;
        film.Show(star.Build);
        // The tip waits until the animal has greeted the player, because it needs the room to rear.
        yield return RealSeconds(GreetingSeconds);
        tip.On = EpicAnimalManager.Instance.IsEnable();
    }

    void ShowPrice(ProductData product, string shown) => note.Value = WeekPrice.InWords(shown);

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

    /// <summary>Celebrates a purchase. If a membership brings an animal, the page closes instead, so that its arrival can be seen.</summary>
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

    /// <summary>Lets the other windows that greet the player go on.</summary>
    public override void Close()
    {
        if (IsClosing) return;
        Cards.details.Close();
        trailer.Close();
        base.Close();
        UIPopupManager.Instance.ContinuePopupExecute();
    }
}
