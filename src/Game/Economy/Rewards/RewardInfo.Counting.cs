using static Trovano.SecondsIn;

namespace Trovano;

// How many there are of a reward.
public partial class RewardInfo
{
    /// <summary>The amount that was promised; null until then.</summary>
    int? promised;

    /// <summary>A copy that keeps the present amount. Coins grow with the zoo, and an animal in the same gift may already change that.</summary>
    internal RewardInfo Promised()
    {
        var copy = (RewardInfo)MemberwiseClone();
        copy.promised = RewardCount;
        return copy;
    }

    public virtual int RewardCount
    {
        get => promised ?? Type switch
        {
            RewardType.Coin => GetCoinNumber(),
            RewardType.Energy => GetEnergyNumber(),
            RewardType.Buff => BuffSeconds(),
            _ => Times(rewardCount),
        };
        set => rewardCount = value;
    }

    int Times(int each) => (int)(each * Radio);

    public int GetCoinNumber() => Size("rewardcoin", static () => RewardManager.Instance.RewardCoin, EconomyManager.Instance.GetCoinPackValue);
    public int GetEnergyNumber() => Size("rewardenergy", static () => RewardManager.Instance.RewardEnergy, EnergyManager.Instance.GetEnergyValue);

    /// <summary>Packs grow with the zoo, so their size is computed when it is needed.</summary>
    int Size(string usual, Func<int> usualSize, Func<string, int> packSize)
    {
        if (GoodsId.Equals(usual, StringComparison.OrdinalIgnoreCase)) return Times(usualSize() * rewardCount);
        if (packSize(GoodsId) is > 0 and var pack) return Times(pack * rewardCount);
        return rewardCount < 1 ? 0 : Times(rewardCount);
    }

    int BuffSeconds()
    {
        var buff = BuffManager.Instance.GetBuffConfig(GoodsId);
        if (buff?.type == BuffType.ClanDiscount) return CheatOptions.Current.ForceClanDiscountActive ? Times(rewardCount * Day) : UntilTheTournament();
        return Times(rewardCount * (buff?.timeUnit switch { BuffUnit.Day => Day, BuffUnit.Hour => Hour, BuffUnit.Minute => Minute, _ => 1 }));
    }

    /// <summary>The discount lasts until the next meeting of the clans, on Thursday at 13:00 UTC.</summary>
    static int UntilTheTournament()
    {
        const int week = 7 * Day, thursday = 4;
        var now = DateTime.UnixEpoch.AddSeconds(EventTimer.Instance.GetCurrTime());
        int left = (int)(now.Date.AddDays(thursday - (int)now.DayOfWeek).AddHours(13) - now).TotalSeconds;
        return left > 0 ? left : left + week;
    }

    /// <summary>
    /// Adds up equal rewards, for screens that show many at once: ten small heaps of coins are one large heap.
    /// Rewards that are only lent stay apart.
    /// </summary>
    internal static List<RewardInfo> Heaped(IEnumerable<RewardInfo> rewards)
    {
        var heaps = new List<RewardInfo>();
        foreach (var reward in rewards)
        {
            int place = reward.IsCountable() && !reward.IsLent
                ? heaps.FindIndex(heap => heap.GoodsId == reward.GoodsId && heap.Type == reward.Type && heap.GetType() == reward.GetType()) : -1;
            if (place < 0) heaps.Add(reward);
            else if (heaps[place] is var heap)
                heaps[place] = new() { Type = heap.Type, GoodsId = heap.GoodsId, UiIcon = heap.UiIcon, promised = heap.RewardCount + reward.RewardCount };
        }
        return heaps;
    }

    /// <summary>False for rewards that the player can own only once.</summary>
    public virtual bool IsCountable() => Kind.Own is null;
}
