namespace Trovano;

// What stands under its picture.
public partial class RewardInfo
{
    /// <param name="force">A decoration is called by its own name, not by that of its set.</param>
    public virtual string GetRewardsDesc(bool force)
    {
        if (Type == RewardType.Decoration)
        {
            if (DecorationManager.Instance.GetDecoration(GoodsId, false) is not { } decoration) return "";
            if (decoration.GetNameKey() == "") return decoration.IsShip() ? decoration.OwnName : decoration.GetEnclosureDecorationDesc();
            return Lent(Texts.Get(force ? GoodsId : decoration.GetNameKey()));
        }
        return Lent(Type switch
        {
            RewardType.Animal => AnimalName(GoodsId),
            RewardType.UnlockArea => RewardArea is { } area ? ZooAirshipUpgradeManager.Instance.GetAreaDesc(area) : Texts.Get("Map"),
            RewardType.Hat => Texts.Get("Hat/" + GoodsId),
            RewardType.UnlockPoint => Texts.Format("Offer_Stops_Text", RewardCount),
            RewardType.Puzzle => $"{Texts.Format("puzzle_pieces", AnimalName(GoodsId.Replace("puzzle_", "")), RewardCount)}x{RewardCount}",
            RewardType.PvpTicket => Texts.Format(GoodsId.Contains("day", StringComparison.Ordinal) ? "PvPPurchaseUnlimited" : "PvPPurchaseCount", RewardCount),
            RewardType.BabyAnimal => Texts.Format("breedingBabyTitle", AnimalName(GoodsId)),
            RewardType.Buff => $"{BuffManager.Instance.GetBuffDesc(GoodsId)} ({OstrixGameUtils.GetDHM(RewardCount, 1)})",
            RewardType.Code => GoodsId.Contains("pimbo", StringComparison.Ordinal) ? Texts.Get("pimbo2209Reward") : "",
            RewardType.Coin or RewardType.Energy or RewardType.BossPresent or RewardType.SpeicalPresent or RewardType.LuckyTicket
                or RewardType.Badge or RewardType.VipExp or RewardType.Diamond => "x" + RewardCount,
            _ => "",
        });
    }

    /// <summary>On a shelf: what fits every pen has a name there.</summary>
    public string ShelfName => Type == RewardType.Decoration && DecorationManager.Instance.GetDecoration(GoodsId, false) is { } decoration ? decoration.OwnName : GetRewardsDesc(false);

    static string AnimalName(string id) => id == "" ? "" : Texts.Get($"Animal/{id}Name");

    string Lent(string text) => IsLent ? Texts.Format("TrialAnyDesc", Math.Max(SubscribeTryDay, TryDay), text) : text;
}
