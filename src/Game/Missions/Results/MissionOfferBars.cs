namespace Trovano;

/// <summary>Collects after a run what is worth doing now, and chooses what is shown of it.</summary>
public sealed partial class MissionOfferBars : Singleton<MissionOfferBars>
{
    const int LowPriorityOfferCutoff = 2;

    /// <summary>While the first missions guide the player, nothing else may distract him.</summary>
    static readonly OfferBarType[] forBeginners = [OfferBarType.canUpgradeAnimal, OfferBarType.readyForNextCruise, OfferBarType.newDistRecord, OfferBarType.canUpgradeShip];

    readonly List<OfferBarProposal> offerBarProposals = [];

    public int ProposalCount => offerBarProposals.Count;

    public void ProposeOfferBar(OfferBarProposal proposal) => offerBarProposals.Add(proposal);
    public void ClearProposals() => offerBarProposals.Clear();
    public static bool IsExceptFromPageLimit(OfferBarType type) => type == OfferBarType.doubleCoins;

    /// <summary>What fills the free places, the most important first. Of all the small things only one is told.</summary>
    public List<OfferBarProposal> GetOfferProposals(int currentPageCount, int desiredPageCount)
    {
        offerBarProposals.Sort(static (a, b) => b.priority.CompareTo(a.priority));
        bool early = MissionManager.Instance.GetActiveMissionController() is { } missions && missions.missionCount.Value < missions.InitialSequenceOfMissions;
        List<OfferBarProposal> chosen = [], small = [];
        foreach (var proposal in offerBarProposals)
        {
            if (currentPageCount >= desiredPageCount && !IsExceptFromPageLimit(proposal.type) || early && !SuitsABeginner(proposal)) continue;
            if (proposal.priority <= LowPriorityOfferCutoff)
            {
                small.Add(proposal);
                continue;
            }
            chosen.Add(proposal);
            currentPageCount++;
        }
        if (currentPageCount < desiredPageCount && small.Count > 0) chosen.Add(small[0].priority != 0 ? small[0] : World.Dice.Pick(small));
        return chosen;
    }

    /// <summary>The advice of the first lesson is meant for nobody else.</summary>
    static bool SuitsABeginner(OfferBarProposal proposal) => forBeginners.Contains(proposal.type) || proposal.priority >= InTheLesson;

    static string TimerOf(OfferBarType type) => "bar" + type;
    static int SecondsSince(OfferBarType type) => EventTimer.Instance.TimeSinceEvent(TimerOf(type));

    public void OnOfferDisplayed(UIMissionViewOfferPage? offerPage, OfferBarProposal? proposal)
    {
        if (offerPage is null || proposal is null) return;
        EventTimer.Instance.StartEventTimer(TimerOf(proposal.type), save: false);
        if (proposal.type == OfferBarType.doubleCoins) AdManager.Instance.AddNoPlayTime(AdvertLogicType.double_coins);
    }

    public void HandleOffer(UIMissionViewOfferPage? offerPage, OfferBarProposal? proposal)
    {
        if (offerPage is null || proposal is null) return;
        var game = GM.Instance;
        switch (proposal.type)
        {
            case OfferBarType.canUpgradeAnimal:
                game.fromGameOpenEnclosure = true;
                game.TransitionGameToZoo(proposal.animalVariantMeta);
                break;
            case OfferBarType.readyForNextCruise:
                game.TransitionGameToZoo(null, startCruiseOnReturn: true);
                break;
            case OfferBarType.canUpgradeShip:
                game.TransitionGameToZoo(null, openMapOnArrival: true);
                break;
            case OfferBarType.newDistRecord:
                ShareRecord();
                break;
            case OfferBarType.doubleCoins:
                AdManager.Instance.ShowAd_EndRunDoubleCoins(offerPage);
                break;
            default:
                proposal.OfferBarAction?.Invoke(offerPage);
                break;
        }
    }

    static void ShareRecord()
    {
        var sharing = ShareManager.Instance;
        string words = Texts.Format("shareDes", OstrixDataManager.Instance.mScore, sharing.GetAppName());
        sharing.Share(Texts.Get("newHighScore"), words, ShareManager.ShareType.newRecord, static _ => { });
    }
}
