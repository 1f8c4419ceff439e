using System.Globalization;

namespace Trovano;

/// <summary>One thing that somebody pays out, as a short text names it: "coinx500", "hat_crown", "try_3_area_jurassic".</summary>
public partial class RewardInfo
{
    public const string RANDOM_ANIMAL = "random_animal", RANDOM_EPIC_ANIMAL = "random_epic_animal";
    public const string RANDOM_SPACE_AREA = "random_space_area", RANDOM_HAT = "random_hat";

    /// <summary>The source under which exchange shops give.</summary>
    public const string EXCHANGE = "EX";

    /// <summary>"lion9|random_animal": of several, the first that the player lacks.</summary>
    internal const char Or = '|';

    string _rewardId = "";
    int _hatIndex = -1;

    public RewardType Type;

    /// <summary>What the owning feature knows it by: an animal, an area, the name of a hat, a buff.</summary>
    public string GoodsId = "";

    /// <summary>A picture of its own.</summary>
    public string UiIcon = "";

    /// <summary>What comes in its place if the player has it already, as a reward id.</summary>
    public string Replacement = "";

    /// <summary>There are this many times <see cref="rewardCount"/> of it.</summary>
    public float Radio = 1;

    public int rewardCount;

    /// <summary>Days for which it is lent, by itself or as a subscription. 0 gives it for good.</summary>
    public int TryDay, SubscribeTryDay;

    public string RewardId
    {
        get => _rewardId != "" ? _rewardId : GoodsId;
        set => _rewardId = value;
    }

    public int hatIndex => Type != RewardType.Hat ? -1
        : _hatIndex >= 0 ? _hatIndex
        : _hatIndex = HatManager.Instance.GetHatIndexByName(GoodsId);

    public bool IsLent => Math.Max(TryDay, SubscribeTryDay) >= 1;

    public static RewardInfo? Create(RewardType type, string goodsId, int count)
    {
        if (type == RewardType.None) return null;
        var reward = new RewardInfo { rewardCount = 1, Type = type, Radio = Math.Max(count, 1) };
        reward.GoodsId = RewardInfoUtils.ParseGoodsId(reward, type, goodsId);
        reward.RewardId = type switch
        {
            RewardType.BabyAnimal => "baby_" + reward.GoodsId,
            RewardType.Animal => "animal_" + reward.GoodsId,
            _ => goodsId,
        };
        return reward;
    }

    public static RewardInfo? Create(string type, string goodsId, int count) => Create(RewardInfoUtils.ParseType(type), goodsId, count);

    /// <summary>The first that the player lacks and that is not on its way to him. By the time that he gets it he may have it; then the next ones replace it.</summary>
    internal static RewardInfo? FirstLacked(string ids)
    {
        RewardInfo? last = null;
        for (string left = ids; left != "";)
        {
            string id = left.Split(Or)[0];
            left = left[Math.Min(id.Length + 1, left.Length)..];
            if (Create(id, id, 1) is not { } reward) continue;
            (last = reward).Replacement = left;
            if (!reward.IsOwn() && (reward.IsCountable() || !RewardManager.Instance.IsPromised(reward.GoodsId))) break;
        }
        return last;
    }

    /// <summary>From "reward id,goods id,type,count".</summary>
    public static RewardInfo? Create(string data)
    {
        var reward = new RewardInfo();
        return data != "" && reward.Init(data) ? reward : null;
    }

    public virtual bool Init(string data)
    {
        if (data.Split(',') is not [var rewardId, var goodsId, var type, var count, ..]) return false;
        (_rewardId, GoodsId, Type) = (rewardId, goodsId, RewardInfoUtils.ParseType(type));
        rewardCount = OstrixNumbersUtils.ToInt(count);
        return true;
    }

    /// <summary>"coinx500" are 500 coins, however many of them are asked for. What can only be owned once has no number.</summary>
    public void InitRewardInfo(string data)
    {
        GoodsId = data;
        if (!IsCountable() || Type == RewardType.VipExp) return;
        if (data.LastIndexOf('x') is >= 1 and var x)
        {
            if (float.TryParse(data.AsSpan(x + 1), NumberStyles.Float, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number))
            {
                (GoodsId, Radio, rewardCount) = (data[..x], number, 1);
                return;
            }
            Radio = 1;
        }
        rewardCount = int.TryParse(data, CultureInfo.InvariantCulture, out int count) ? count : 1;
    }

    /// <summary>Some features fill in only a part of it.</summary>
    public void FixID()
    {
        if (GoodsId == "") GoodsId = RewardId;
        if (GoodsId == "") GoodsId = Type.ToString().ToLowerInvariant();
    }

    public Sprite? GetIcon() => RewardManager.Instance.GetRewardIcon(this);
}
