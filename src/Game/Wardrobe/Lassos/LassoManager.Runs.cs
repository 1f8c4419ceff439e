namespace Trovano;

// A locked lasso can be used for as many runs as the player has tries of it.
public sealed partial class LassoManager
{
    const int BarPriority = 3;

    LassoData? tried;

    /// <summary>Called when a run begins. Uses up a try if the lasso is locked.</summary>
    public void UpdateLassoGameData()
    {
        tried = null;
        if (!IsEnable() || Current is not { } lasso) return;
        SetCurLassoModel(true);
        if (lasso.IsUnlockLasso()) return;
        if (lasso.IsHasTryTimes()) (tried = lasso).lassoLocalData.playedTimes.Value++;
        else Take(own.Value);
    }

    /// <summary>Returns the try, because the player left before he had touched the ground.</summary>
    public void GiveBackTheTry()
    {
        if (tried is not null) tried.lassoLocalData.playedTimes.Value--;
        tried = null;
    }

    /// <summary>Called in the zoo. Gives the player a lasso that he has earned, or the one that he had before if his tries are used up.</summary>
    public void UpdateCurLasso()
    {
        if (!IsEnable() || Current is not { } lasso) return;
        if (lasso.IsEarned) UnlockLasso(lasso);
        if (!lasso.IsUnlockLasso() && !lasso.IsHasTryTimes()) Take(own.Value);
    }

    /// <summary>If the player has earned the lasso with this run, it is shown to him before the results.</summary>
    public Steps RewardLasso()
    {
        if (!IsEnable() || Current is not { IsEarned: true } lasso) yield break;
        UnlockLasso(lasso);
        yield return All(ShowWon(lasso));
    }

    /// <summary>After a run, offers the player another try for a film, or once a day the choice of another lasso to win.</summary>
    public void Notification()
    {
        if (!IsEnable() || ZooManager.Instance.AnimalCountTotal_AlreadyGet() < 2
            || !lassoTutorialController.IsComplete || GetLassoData(curLassoId.Value) is not { } lasso)
            return;
        bool isOwned = lasso.IsUnlockLasso();
        if (isOwned ? !IsHasTryLasso() || !EventTimer.Instance.DailyCheck("LassosToLookAt") : lasso.IsHasTryTimes() || !MayWatch(lasso)) return;
        MissionOfferBars.Instance.ProposeOfferBar(new()
        {
            type = OfferBarType.custom,
            priority = BarPriority,
            offerText = Texts.Get(isOwned ? "LassoResult_1" : "LassoResult_2"),
            picture = "lasso",
            buttonIcon = isOwned ? "home" : "video",
            OfferBarAction = page =>
            {
                if (isOwned) GM.Instance.TransitionGameToZoo(null, reason: GameToZooTransitionReason.Wardrobe);
                else AdManager.Instance.ShowAd_LassoGetTryTimes(lasso, page);
            },
        });
    }
}
