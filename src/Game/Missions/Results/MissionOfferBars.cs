namespace Trovano;

/// <summary>Chooses what the bars after a run propose.</summary>
public sealed class MissionOfferBars : Singleton<MissionOfferBars>
{
    const int RecordPriority = 9, NearRecordPriority = 3;

    readonly List<OfferBarProposal> proposals = [];

    public int ProposalCount => proposals.Count;

    static UIController Hud => UIController.Instance;

    /// <summary>By so many metres the run beat the record; from 0 downwards it came close.</summary>
    public void ProposeOffer_NewRecord(int difference)
    {
        if (!ChinaShareUIManager.Instance.ShareButtonIsAvailable()) return;
        bool beaten = difference >= 1;
        proposals.Add(new()
        {
            type = beaten ? OfferBarType.newDistRecord : OfferBarType.closeToRecord,
            priority = beaten ? RecordPriority : NearRecordPriority,
            offerText = Texts.Format(!beaten ? "barCloseToRecord" : GM.BestMetres == 0 ? "barFirstRecord" : "barNewDistanceRecord", $"{Math.Abs(difference):n0}") ?? "",
            buttonIcon = beaten ? (Sprite)"share" : null,
        });
    }

    public void ValidateProposal_EndGameDoubleCoinAd()
    {
        if (UIControllerManager.Instance.endRunDoubleCoinsAdBar() is { } offer) proposals.Add(offer);
    }

    public void ProposeOffer_RateUs() { }

    public void OnEndGame(int missionBarsActive)
    {
        Hud.IsDisplayIapOrVedioAd = false;
        foreach (var proposal in proposals.OrderByDescending(static p => p.priority)) ShowBar(proposal);
    }

    static void ShowBar(OfferBarProposal proposal)
    {
        bool doubles = proposal.type == OfferBarType.doubleCoins;
        if (Hud.offerBarList?.Add(Resources.Build(doubles ? OfferScreens.DoubleCoinsBar : OfferScreens.PlainBar)!) is not { } bar) return;
        Action<UIMissionViewOfferPage?> action = doubles ? _ => AdManager.Instance.ShowAd_EndRunDoubleCoins(bar.Get<UIMissionViewOfferPage>()) : _ => ShareRecord();
        string picture = doubles ? "coinsPile" : proposal.type == OfferBarType.newDistRecord ? "trophy" : "flag";
        bar.Get<OfferBar>()!.ShowOffer(proposal.offerText, proposal.buttonIcon, picture, action);
    }

    static void ShareRecord()
    {
        var sharing = ShareManager.Instance;
        string words = Texts.Format("shareDes", OstrixDataManager.Instance.mScore, sharing.GetAppName()) ?? "";
        sharing.Share(Texts.Get("newHighScore") ?? "", words, ShareManager.ShareType.newRecord, static _ => { });
    }

    public void ClearProposals()
    {
        proposals.Clear();
        if (Hud.offerBarList is not { } list) return;
        foreach (var bar in list.Children)
            if (bar.Get<OfferBar>() is not null) bar.Destroy();
    }
}
