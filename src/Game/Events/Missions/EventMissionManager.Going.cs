using static Trovano.EventMissionType;

namespace Trovano;

// The way from a mission to the place where it is done.
public sealed partial class EventMissionManager
{
    /// <param name="target">What the mission is about. A world's name leads there.</param>
    public static void GotoEvent(EventMissionType type, string target, ActiveWorldState mode)
    {
        if (mode == ActiveWorldState.PVP)
        {
            PVPManager.Instance.ui.ShowMainUI();
            return;
        }
        if (Enum.TryParse(target, ignoreCase: true, out Area area) && area is not (Area.None or Area.Tutorial))
        {
            GM.Instance.RideIn(area);
            return;
        }
        switch (type)
        {
            case Transfer or RunDistance or SmashObstacle or Revive or RunTimes or CollectProps:
                GM.Instance.RideHere();
                break;
            case LuckDraw:
                LuckyDrawManager.Instance.OpenLuckyDraw();
                break;
            case OpenBusiness:
                if (ZooManager.Instance.TimeLeftOnCruise <= 0) ZooManager.Instance.StartCruise(true);
                break;
            case Spend:
                if (target == "coin") UIController.Instance.ShowShop();
                else if (target == "badge") UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Badge, true);
                break;
        }
    }
}
