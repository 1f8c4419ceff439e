using static Trovano.SecondsIn;

namespace Trovano;

// How many of it there are.
public partial class RewardInfo
{
    /// <summary>As many as were promised, once they are.</summary>
    int? promised;

    /// <summary>Coins grow with the zoo, and an animal of the same gift may be the next to move in: what is given and shown stays what was promised.</summary>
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

    /// <summary>Packs grow with the zoo, so their size is asked for when it is needed.</summary>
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

    /// <summary>The discount holds until the clans meet again, on Thursday at 13:00 UTC. Won after that, it lasts until the next one.</summary>
    static int UntilTheTournament()
    {
        const int week = 7 * Day, thursday = 4;
        var now = DateTime.UnixEpoch.AddSeconds(EventTimer.Instance.GetCurrTime());
        int left = (int)(now.Date.AddDays(thursday - (int)now.DayOfWeek).AddHours(13) - now).TotalSeconds;
        return left > 0 ? left : left + week;
    }

    /// <summary>For who shows many at once: ten handfuls of coins are one large heap. Whatever is lent stays apart.</summary>
    internal static List<RewardInfo> Heaped(IEnumerable<RewardInfo> rewards)
    {
        var heaps = new List<RewardInfo>();
        foreach (var reward in rewards)
        {
            int place = reward.IsCountable() && !reward.IsLent ? heaps.FindIndex(heap => heap.GoodsId == reward.GoodsId && heap.Type == reward.Type && heap.GetType() == reward.GetType()) : -1;
            if (place < 0) heaps.Add(reward);
            else if (heaps[place] is var heap)
                heaps[place] = new() { Type = heap.Type, GoodsId = heap.GoodsId, UiIcon = heap.UiIcon, promised = heap.RewardCount + reward.RewardCount };
        }
        return heaps;
    }

    /// <summary>False for what is owned or not, and never twice.</summary>
    public virtual bool IsCountable() => Kind.Own is null;
}
