using static Engine.Anchor;

namespace Trovano;

/// <summary>Whether the player can share pictures. In China the first one brings coins, and the results of a ride tell him so.</summary>
public sealed class ChinaShareUIManager : Singleton<ChinaShareUIManager>
{
    /// <summary>The player needs more animals than this for the reward.</summary>
    const int iRequire = 3;

    CloudBool? _bIsShared;
    GameObject? warning;

    CloudBool bIsShared => _bIsShared ??= new(nameof(_bIsShared), false, PersistenceType.Latest);

    bool IsRewardWaiting => FeatureDifferencesManager.Instance.IsChina && ZooManager.Instance.AnimalCountTotal_AlreadyGet() > iRequire && !bIsShared.Value;

    public bool ShareButtonIsAvailable() => OnlineParameter.ShareEnable();

    /// <summary>Called when an animal was caught, because the player may now have enough of them.</summary>
    public void checkShow()
    {
        if (warning.Alive || !ShareButtonIsAvailable() || !IsRewardWaiting
            || UIController.Instance.Object.Find("CANVAS/HUD/Results/bar_bot/button_Share") is not { } share)
            return;
        share.Add(warning = Kit.Text("ShareRewardWarning", Texts.Format("shareFirst", OnlineParameter.GetShareRewardCoin()),
            Theme.Head.At(22).In(Colour.Hex("ffe58a")), Right)
            .At(BottomRight, 0, -46, 640, 30));
    }

    public void ShareCallBack(bool success)
    {
        if (!success || !IsRewardWaiting) return;
        bIsShared.Value = true;
        EconomyManager.Instance.EarnMoney(OnlineParameter.GetShareRewardCoin(), "Share", "Share");
        warning.Live?.Leave();
    }
}
