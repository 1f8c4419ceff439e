/*
 * Gathers proposals in one list and picks from it those that fit on the page after a ride.
 * OnEndGame and the Propose methods fill the list, GetOfferProposals sorts it and chooses,
 * OnOfferDisplayed starts a timer for the type shown, and HandleOffer carries out the player's
 * choice. SecondsSince reads those timers when later proposals get their priority, so that a type
 * shown a moment ago can rank lower. Proposals stay in the list until ClearProposals or the first
 * lesson empties it.
 */
namespace Trovano;

/// <summary>Collects what is worth doing after a ride, and chooses which proposals are shown.</summary>
public sealed partial class MissionOfferBars : Singleton<MissionOfferBars>
{
    /// <summary>
    /// Inclusive: proposals of priority 2 or less compete for one place, while those from 3 upwards
    /// take a place each.
    /// </summary>
    const int LowPriorityOfferCutoff = 2;

    /// <summary>Until the player has done the first missions, only these are shown, so that nothing else distracts him.</summary>
    static readonly OfferBarType[] forBeginners =
        [OfferBarType.canUpgradeAnimal, OfferBarType.readyForNextCruise, OfferBarType.newDistRecord, OfferBarType.canUpgradeShip];

    readonly List<OfferBarProposal> offerBarProposals = [];

    public int ProposalCount => offerBarProposals.Count;

    public void ProposeOfferBar(OfferBarProposal proposal) => offerBarProposals.Add(proposal);
    public void ClearProposals() => offerBarProposals.Clear();
    public static bool IsExceptFromPageLimit(OfferBarType type) => type == OfferBarType.doubleCoins;

    /// <summary>Proposals for the free places, the most important first. Only one of the less important ones is shown.</summary>
    public List<OfferBarProposal> GetOfferProposals(int currentPageCount, int desiredPageCount)
    {
        offerBarProposals.Sort(static (a, b) => b.priority.CompareTo(a.priority));
        // Without an active mission controller the player does not count as a beginner, and
        // nothing is held back.
        bool early = MissionManager.Instance.GetActiveMissionController() is { } missions && missions.missionCount.Value < missions.InitialSequenceOfMissions;
        List<OfferBarProposal> chosen = [], small = [];
        foreach (var proposal in offerBarProposals)
        {
            // Skips instead of stopping, because doubleCoins may follow further down and is let in
            // even on a full page. With 2 of 3 places taken, a proposal of priority 8 fills the
            // last, and one of priority 3 after it is passed over.
            if (currentPageCount >= desiredPageCount && !IsExceptFromPageLimit(proposal.type) || early && !SuitsABeginner(proposal)) continue;
            if (proposal.priority <= LowPriorityOfferCutoff)
            {
                small.Add(proposal);
                continue;
            }
            chosen.Add(proposal);
            currentPageCount++;
        }
        // The small ones keep the sorted order, so the first is the most important. If even that
        // has priority 0, chance decides among them.
        if (currentPageCount < desiredPageCount && small.Count > 0) chosen.Add(small[0].priority != 0 ? small[0] : World.Dice.Pick(small));
        return chosen;
    }

    /// <summary>The advice of the first lesson has a higher priority than anything else, so it can be told by that.</summary>
    static bool SuitsABeginner(OfferBarProposal proposal) => forBeginners.Contains(proposal.type) || proposal.priority >= InTheLesson;

    /// <summary>
    /// Starting and reading a timer must use the same key, which contains the enum member's name,
    /// as in "barhint".
    /// </summary>
    static string TimerOf(OfferBarType type) => "bar" + type;
    static int SecondsSince(OfferBarType type) => EventTimer.Instance.TimeSinceEvent(TimerOf(type));

    public void OnOfferDisplayed(UIMissionViewOfferPage? offerPage, OfferBarProposal? proposal)
    {
        if (offerPage is null || proposal is null) return;
        EventTimer.Instance.StartEventTimer(TimerOf(proposal.type), save: false);
        // Tested before WasShown is set below, so showing the same proposal again does not count
        // it twice.
        if (proposal.type == OfferBarType.doubleCoins && !proposal.WasShown) AdManager.Instance.CountUnwatched(AdvertLogicType.double_coins);
        proposal.WasShown = true;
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
                // Types without a case above, such as hint, bring their own action, or do nothing
                // when touched.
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
