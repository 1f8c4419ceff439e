using static Trovano.EventMissionType;

namespace Trovano;

// How the player gets from a mission to the place where it is done.
public sealed partial class EventMissionManager
{
    const float SecondsToRead = 3;

    /// <param name="target">What the mission is about. The name of a world leads there, and so does that of an animal: "jungle", "chessboard_zebra".</param>
    public static void GotoEvent(EventMissionType type, string target, ActiveWorldState mode)
    {
        if (mode == ActiveWorldState.PVP)
        {
            PVPManager.Instance.ui.ShowMainUI();
            return;
        }
        if (type == RunTimes && ChooseSteed(target)) return;
        if (AreaOf(target) is { } area)
        {
            GM.Instance.RideIn(area);
            return;
        }
        switch (type)
        {
            case CoinCollect or Transfer or RunDistance or SmashObstacle or Revive or RunTimes or CollectProps:
                GM.Instance.RideHere();
                break;
            case LuckDraw:
                LuckyDrawManager.Instance.OpenLuckyDraw();
                break;
            case OpenBusiness:
                if (ZooManager.Instance.TimeLeftOnCruise is > 0 and var left)
                    UIToast.ShowToastClear(Texts.Format("barNextCruiseIn", OstrixGameUtils.GetDHM(left, 2)), SecondsToRead);
                else ZooManager.Instance.StartCruise(true);
                break;
            case Spend:
                if (target == "coin") UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Animals, ignoreSales: true);
                else if (target == "badge") UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Badge, ignoreSales: true);
                break;
        }
    }

    /// <summary>
    /// For missions about rides on a species: shows an animal of it in its pen, where the player can choose it. False
    /// if he has chosen one, or has none.
    /// </summary>
    static bool ChooseSteed(string target)
    {
        var zoo = ZooManager.Instance;
        if (GenusName.Find(target) is not { IsGroup: false } species || zoo.GetStartingAnimal()?.genusName == species
            || zoo.GetGenusUnlockedVariantsMeta(species) is not [var own, ..])
            return false;
        ZooAirshipManager.Instance.ShowAnimalInAirship(own.id, hideUI: true, showBabyAnimal: false, null);
        return true;
    }

    internal static Area? AreaOf(string target)
    {
        // A number stands for an object on the track, but would be taken for a world here.
        if (!target.All(char.IsAsciiDigit) && Enum.TryParse(target, ignoreCase: true, out Area area)) return area is Area.None or Area.Tutorial ? null : area;
        return GenusName.Find(target.Replace("chessboard_", "")) is { IsGroup: false } animal ? AnimalManager.Instance.GetAnimalMeta(animal)?.area : null;
    }
}
