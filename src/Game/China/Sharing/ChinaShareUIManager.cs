using static Engine.Anchor;

namespace Trovano;

/// <summary>Whether pictures can be shared. In China the first one brings coins, and the results of a ride say so.</summary>
public sealed class ChinaShareUIManager : Singleton<ChinaShareUIManager>
{
    /// <summary>So many animals are too few for it.</summary>
    const int iRequire = 3;

    CloudBool? _bIsShared;
    GameObject? warning;

    CloudBool bIsShared => _bIsShared ??= new(nameof(_bIsShared), false, PersistenceType.Latest);

    bool IsRewardWaiting => FeatureDifferencesManager.Instance.IsChina && ZooManager.Instance.AnimalCountTotal_AlreadyGet() > iRequire && !bIsShared.Value;

    public bool ShareButtonIsAvailable() => OnlineParameter.ShareEnable();

    /// <summary>An animal was caught: there may be enough now.</summary>
    public void checkShow()
    {
        if (warning.Alive || !ShareButtonIsAvailable() || !IsRewardWaiting || UIController.Instance.Object.Find("CANVAS/HUD/Results/bar_bot/button_Share") is not { } share) return;
        share.Add(warning = Kit.Text("ShareRewardWarning", Texts.Format("shareFirst", OnlineParameter.GetShareRewardCoin()), Theme.Head.At(22).In(Colour.Hex("ffe58a")), Right)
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
