namespace Trovano;

/// <summary>How reward ids are read.</summary>
public static class RewardInfoUtils
{
    public const string REWARD_TYPE_SPECIAL_TOKEN_PREFIX = "special_token";

    /// <summary>Remembers the type of each id, because ids are read whenever a reward is shown.</summary>
    static readonly PerGame<Dictionary<string, RewardType>> gRewardTypeDict = new(KnownNames);

    static Dictionary<string, RewardType> KnownNames()
    {
        var names = new Dictionary<string, RewardType>(StringComparer.Ordinal);
        foreach (var type in Enum.GetValues<RewardType>()) names[type.ToString().ToLowerInvariant()] = type;
        // "none" is both a world and a type; as an id it means the world.
        foreach (var area in Enum.GetValues<Area>()) names[area.ToString().ToLowerInvariant()] = RewardType.UnlockArea;
        return names;
    }

    public static RewardType ParseType(string? id)
    {
        if (string.IsNullOrEmpty(id)) return RewardType.None;
        if (IsLent(id)) id = WithoutDays(id);
        string name = id.ToLowerInvariant();
        var known = gRewardTypeDict.Value;
        if (known.TryGetValue(name, out var type)) return type;
        if (RewardKinds.Named(name) is { } word) return known[name] = word;
        if (IsVariant(id)) return known[name] = RewardType.Animal;
        if (id.LastIndexOf('x') is not (>= 1 and var x)) return known[name] = RewardType.None;
        string counted = id[..x];
        if (known.TryGetValue(counted.ToLowerInvariant(), out type)) return type;
        if (IsVariant(counted)) return known[counted.ToLowerInvariant()] = RewardType.Animal;
        return known[name] = RewardType.None;
    }

    static bool IsVariant(string id) => id != "" && AnimalManager.Instance.GetAnimalVariant(id) is not null;

    static bool IsLent(string id) => id.StartsWith("try_", StringComparison.OrdinalIgnoreCase) || id.StartsWith("sub_", StringComparison.OrdinalIgnoreCase);

    /// <summary>"try_3_area_jurassic" becomes "area_jurassic". An id without days stays as it is.</summary>
    static string WithoutDays(string id) => id.IndexOf('_', 4) is >= 0 and var end ? id[(end + 1)..] : id;

    /// <summary>Returns the id that the reward has in its own feature, and sets the reward's days and its number.</summary>
    public static string ParseGoodsId(RewardInfo info, RewardType type, string goodsId)
    {
        switch (type)
        {
            case RewardType.Animal or RewardType.BabyAnimal:
                string animal = goodsId.Replace("iap_", "").Replace("animal_", "").Replace("kt_", "").Replace("baby_", "");
                // The days are removed first. Otherwise the "x" of the fox in "try_3_fox1" would be taken for a number.
                if (type == RewardType.Animal) animal = Lend(info, animal);
                return IsVariant(animal) ? animal : WithoutNumber(animal);
            case RewardType.UnlockArea:
                string area = Lend(info, goodsId.Replace("area_", ""));
                return Enum.GetNames<Area>().Contains(area) ? area : WithoutNumber(area);
            case RewardType.Hat:
                info.InitRewardInfo(goodsId);
                return HatName(Lend(info, info.GoodsId));
            default:
                info.InitRewardInfo(goodsId);
                return info.GoodsId;
        }
    }

    static string WithoutNumber(string id) => id.LastIndexOf('x') is >= 1 and var x ? id[..x] : id;

    /// <summary>"hat_crown" is the hat "crown", unless there is a hat with the whole name.</summary>
    static string HatName(string id) =>
        id.StartsWith("hat_", StringComparison.Ordinal) && HatManager.Instance.GetHatIndexByName(id) < 0 && HatManager.Instance.GetHatIndexByName(id[4..]) >= 0
            ? id[4..] : id;

    static string Lend(RewardInfo info, string id)
    {
        if (!IsLent(id)) return id;
        string[] parts = id.Split('_');
        if (int.TryParse(parts[1], out int days) && days > 0)
        {
            if (parts[0] == "sub") info.SubscribeTryDay = days;
            else info.TryDay = days;
        }
        return WithoutDays(id);
    }

    public static Vector3 GetIconScaleFix(RewardType type)
    {
        float scale = RewardKinds.Of(type).IconSize;
        return new(scale, scale, 1);
    }
}
