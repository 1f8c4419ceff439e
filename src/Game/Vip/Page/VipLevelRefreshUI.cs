using static Engine.Anchor;

namespace Trovano;

/// <summary>The player's VIP level at the top of the shop, with a mark if there are gifts to take. It opens the VIP page.</summary>
public sealed class VipLevelRefreshUI : Component
{
    Text vipText = null!;

    public static GameObject Build()
    {
        var badge = Kit.Panel("Vip", Look.Glass, radius: 30).Sized(118, 64).And<PressedSmaller>();
        var ui = badge.Add<VipLevelRefreshUI>();
        return badge.OnClick(static () => OnShopCheckClick()).Turns().With(
            Kit.Icon("Icon", "vip", 58).At(Left, 6), Kit.Text("Level", "", Theme.Number.At(34)).Fill(62, 0, 10, 0).Is(out ui.vipText),
            Marks.Count(static () => VipManager.Instance.LevelsToTake).At(TopRight, -10, -4));
    }

    public override void OnEnable() => vipText.Write($"{VipManager.Instance.vipUserData.GetCurrentVipLevel()}");

    public override void OnCreate() => OstrixEventManager.Instance.Register(OstrixEventKey.REFRESH_HOME_VIP, this, _ => OnEnable());

    static void OnShopCheckClick()
    {
        UIController.Instance.HideShop(UIController.eShopClosedReason.PURCHASE_PACK);
        VipManager.Instance.vipUIMgr.ShowMainUI();
        Report.Event(ThinkingDataVipConstants.EVENT_VIP, (ThinkingDataVipConstants.PK_CLICK, ThinkingDataVipConstants.PV_SHOP));
    }
}
