using System.Globalization;

namespace Trovano;

/// <summary>A single reward, named by a short text: "coinx500", "hat_crown", "try_3_area_jurassic".</summary>
public partial class RewardInfo
{
    public const string RANDOM_ANIMAL = "random_animal", RANDOM_EPIC_ANIMAL = "random_epic_animal";
    public const string RANDOM_SPACE_AREA = "random_space_area", RANDOM_HAT = "random_hat";

    /// <summary>The source for rewards from exchange shops.</summary>
    public const string EXCHANGE = "EX";

    /// <summary>Divides several rewards, of which the player gets the first that he lacks: "lion9|random_animal".</summary>
    internal const char Or = '|';

    string _rewardId = "";
    int _hatIndex = -1;

    public RewardType Type;

    /// <summary>The id that the reward has in its own feature: an animal, a world, the name of a hat, a buff.</summary>
    public string GoodsId = "";

    /// <summary>The path of a picture that replaces the usual one.</summary>
    public string UiIcon = "";

    /// <summary>The ids of rewards that replace this one if the player owns it already.</summary>
    public string Replacement = "";

    /// <summary>The amount is <see cref="rewardCount"/> times this.</summary>
    public float Radio = 1;

    public int rewardCount;

    /// <summary>For how many days the reward is lent, by itself or as part of a subscription. 0 gives it for good.</summary>
    public int TryDay, SubscribeTryDay;

    public string RewardId
    {
        get => _rewardId != "" ? _rewardId : GoodsId;
        set => _rewardId = value;
    }

    public int hatIndex => Type != RewardType.Hat ? -1
        : _hatIndex >= 0 ? _hatIndex
        : _hatIndex = HatManager.Instance.GetHatIndexByName(GoodsId);

    public bool IsLent => LentForDays >= 1;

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

    /// <summary>
    /// The first reward that the player neither owns nor has been promised. He may own it by the time that he gets
    /// it; then one of the next replaces it.
    /// </summary>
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

    /// <summary>Reads "reward id,goods id,type,count".</summary>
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

    /// <summary>Reads the number at the end: "coinx500" are 500 coins. Rewards that can be owned only once have no number.</summary>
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

    /// <summary>Some features fill in only some of these fields.</summary>
    public void FixID()
    {
        if (GoodsId == "") GoodsId = RewardId;
        if (GoodsId == "") GoodsId = Type.ToString().ToLowerInvariant();
    }

    public Sprite? GetIcon() => RewardManager.Instance.GetRewardIcon(this);
}
