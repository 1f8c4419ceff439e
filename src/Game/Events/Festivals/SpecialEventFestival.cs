namespace Trovano;

/// <summary>What all festivals share: every ride can bring their tokens, and a film can double what it has brought.</summary>
public class SpecialEventFestival : SpecialEventBase
{
    bool beganInTime;

    static bool IsRiding => GM.Instance.gameState is GameState.Game or GameState.Paused;

    /// <summary>Also true until the end of a ride that began before the festival's last midnight.</summary>
    public override bool IsEventUnlocked() => base.IsEventUnlocked() || beganInTime;

    protected override EndingEvent AtItsEnd() => new(eventId)
    {
        Title = onlineData.event_name_key is { Length: > 0 } name ? name : TitleTerm,
        EndsAt = () => onlineData.LocalEndTimeSeconds,
        Unfetched = () => [.. MissionCtr?.Unfetched() ?? [], .. WorthOf(tokensCollected.Value + (MissionCtr?.TokensUnfetched ?? 0))],
        CountAsPaid = CountAsPaid,
    };

    /// <summary>The rewards that replace tokens when nobody can exchange them any more.</summary>
    protected virtual IEnumerable<string> WorthOf(int tokens) => EventEnds.CoinsFor(tokens) is { } coins ? [coins] : [];

    protected virtual void CountAsPaid()
    {
        tokensCollected.Value = 0;
        MissionCtr?.CountAsPaid();
    }

    /// <summary>The animal that can be had at no other time.</summary>
    public virtual AnimalVariantMeta? Animal
    {
        get
        {
            foreach (var row in (GiftCtr as SpecialEventExchangeGiftCtr)?.specialEventExchangeDatas ?? [])
                if (AnimalManager.Instance.GetAnimalVariant(row.rewardId.Split('|')[0]) is { } animal) return animal;
            return null;
        }
    }

    GenericSeasonalEventRuntimeOnlineSpecialEventData? Look => GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData(eventId);

    /// <summary>The key of the text with the festival's name.</summary>
    public string TitleTerm => Look?.BaseData.HeaderTitleText ?? "homeEvent";

    protected override string HomeButtonTitle => Look?.BaseData.HomeButtonTitle ?? base.HomeButtonTitle;
    protected override Sprite? HomeButtonIcon => Look?.HomeButtonIcon ?? base.HomeButtonIcon;

    protected override void BeginRun()
    {
        base.BeginRun();
        beganInTime = onlineData.IsEnable();
        MissionCtr?.BeginRun();
    }

    /// <summary>Whether this ride has tokens to find: on the festival's own map, or else in each world that wears its theme.</summary>
    bool PaysHere => IsEventUnlocked()
        && (zoneConfig is not null ? IsRunning : GM.Instance.activeWorldState == ActiveWorldState.Normal && zoneGameobjectConfig?.IsAvailable() == true);

    public override void OnGameEnd()
    {
        if (PaysHere) TokenBook.Rode(tokensCollectedThisGame);
        base.OnGameEnd();
    }

    public override void OnZooTransition()
    {
        beganInTime = false;
        base.OnZooTransition();
    }

    public override void EarnTokens(int value)
    {
        base.EarnTokens(value);
        if (!IsRiding)
        {
            TokenBook.Given(value);
            return;
        }
        TokenBook.Found(value, tokensCollectedThisGame);
        UpdateMissionData(value, false, "", EventMissionType.CollectProps);
    }

    /// <summary>Whether a film can be offered that doubles the tokens of the ride.</summary>
    public virtual bool IsDisplayDoubleToken() => !isDoubleTokens && tokensCollectedThisGame >= onlineData.doubleFrom && OnlineParameter.IsDoublePresents()
        && AdManager.Instance.advertLogicData.IsEnableType(AdvertLogicType.double_presents) && AdManager.Instance.IsVideoAdReady();

    protected virtual Sprite DoubleIcon => tokensCollectedIcon ?? "gift";

    public override IReadOnlyList<OfferBarProposal> GetOfferBarProposals()
    {
        const int important = 9;
        if (!IsDisplayDoubleToken()) return [];
        return
        [
            new()
            {
                type = OfferBarType.custom, priority = important, buttonIcon = "video",
                picture = DoubleIcon, offerText = Texts.Format("festivalDouble", tokensCollectedThisGame),
                OfferBarAction = page =>
                {
                    int more = MoreForVideo;
                    AdManager.Instance.GiveForVideoOfRide("double_presents", () => RewardVideoDoubleTokens(page), later: () => Give(more), page.OfferAgain);
                },
            },
        ];
    }

    int MoreForVideo => tokensCollectedThisGame * (AdManager.Instance.advertLogicData.GetPresentsTimes() - 1);

    /// <summary>Does not count these tokens for the ride, because reports already double the ride's number.</summary>
    void Give(int more)
    {
        tokensCollected.Value += more;
        Cloud.Provider.Storage.Save();
    }

    public override void RewardVideoDoubleTokens(UIMissionViewOfferPage offerPage)
    {
        int more = MoreForVideo;
        isDoubleTokens = true;
        Give(more);
        offerPage.normalText?.Value = Texts.Format("festivalDoubled", tokensCollectedThisGame + more);
        offerPage.actionButton?.Object.On = false;
    }
}
