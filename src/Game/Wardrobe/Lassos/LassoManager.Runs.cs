namespace Trovano;

// A locked lasso serves for as many runs as the player has tries of it.
public sealed partial class LassoManager
{
    const int BarPriority = 3;

    LassoData? tried;

    /// <summary>A run begins, and uses up a try.</summary>
    public void UpdateLassoGameData()
    {
        tried = null;
        if (!IsEnable() || Current is not { } lasso) return;
        SetCurLassoModel(true);
        if (lasso.IsUnlockLasso()) return;
        if (lasso.IsHasTryTimes()) (tried = lasso).lassoLocalData.playedTimes.Value++;
        else Take(UsualLasso);
    }

    /// <summary>The player turned back before he had touched the ground.</summary>
    public void GiveBackTheTry()
    {
        if (tried is not null) tried.lassoLocalData.playedTimes.Value--;
        tried = null;
    }

    /// <summary>Back in the zoo.</summary>
    public void UpdateCurLasso()
    {
        if (!IsEnable() || Current is not { } lasso) return;
        if (lasso.IsEarned) UnlockLasso(lasso);
        if (!lasso.IsUnlockLasso() && !lasso.IsHasTryTimes()) Take(UsualLasso);
    }

    /// <summary>The last try that it took is played: the lasso has the stage before the results do.</summary>
    public Steps RewardLasso()
    {
        if (!IsEnable() || Current is not { IsEarned: true } lasso) yield break;
        UnlockLasso(lasso);
        yield return All(ShowWon(lasso));
    }

    /// <summary>After a run: another try, or once a day another lasso to win.</summary>
    public void Notification()
    {
        if (!IsEnable() || ZooManager.Instance.AnimalCountTotal_AlreadyGet() < 2 || !lassoTutorialController.IsComplete || GetLassoData(curLassoId.Value) is not { } lasso) return;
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
