/*
 * Turns a reward into a sprite and puts it on an image. The first source that answers wins: the
 * reward's own UiIcon, then a reward group, then a special id, and last the row of its kind in
 * RewardKinds, which gives a path or the sprite itself. Find loads a path and remembers the result
 * in _rewardIconDict, which the downloads share. If no sprite is found, SetIconSprite starts
 * DownloadIconTexture, which fills the image later.
 */
namespace Trovano;

// Finds the picture of every reward.
public sealed partial class RewardManager
{
    internal const string Icons = "Ostrix/Textures/Icons/";

    /// <summary>
    /// By the name of the file without its folders, because those of a download are others. So an animal and a hat must not have the same id. Null
    /// means that there is no such picture.
    /// </summary>
    readonly Dictionary<string, Sprite?> _rewardIconDict = [];

    static RewardManager() => Resources.Register(RewardPictures.Find);

    public Sprite? GetRewardIcon(RewardInfo? reward)
    {
        if (reward is null) return null;
        if (reward.UiIcon != "")
        {
            if (Find(reward.UiIcon) is { } own) return own;
            // Cleared after a miss, so that the next call goes straight to the id, and
            // SetIconSprite passes no useless name to the download.
            reward.UiIcon = "";
        }
        // Must run before GoodsId and Type are read, because it may change them.
        reward.FixID();
        return GetRewardIcon(reward.GoodsId, reward.Type);
    }

    public Sprite? GetRewardIcon(string id, RewardType type)
    {
        if (id == "") return null;
        string? path = GroupPath(id) ?? SpecialPath(id);
        if (path is null)
        {
            if (type == RewardType.None) type = RewardInfoUtils.ParseType(id);
            var kind = RewardKinds.Of(type);
            // Such a sprite comes from a manager's own data, so it passes by Find and its memory,
            // and a null is not logged.
            if (kind.Sprite is { } sprite) return sprite(new() { Type = type, GoodsId = id });
            path = kind.Icon(id);
        }
        if (path is null) return null;
        var icon = Find(path);
        // A kind with a Pictures folder may still get its picture by download, so only the others
        // log an error.
        if (icon is null && RewardKinds.Of(type).Pictures is null)
            Log.Error($"respath:{path} RewardManager : No icon for {id}");
        return icon;
    }

    internal Sprite? Find(string path)
    {
        string key = path[(path.LastIndexOf('/') + 1)..];
        // A miss is stored as null and not loaded again; ShowFetched replaces that null once a
        // download has come.
        if (!_rewardIconDict.TryGetValue(key, out var icon)) _rewardIconDict[key] = icon = Resources.Load<Sprite>(path);
        return icon;
    }

    string? GroupPath(string id) => _rewardGroupsConfig.Find(g => g.groupName == id) is { } group
        ? group.iconPath + (group.hasRegion && OstrixLocalization.IsChineseSimplified() ? "_china" : "")
        : null;

    static string? SpecialPath(string id) => id.ToLowerInvariant() switch
    {
        "ad" => Icons + "Other/videoIcon",
        RewardInfo.RANDOM_ANIMAL => Icons + "Other/icon_random_animal",
        RewardInfo.RANDOM_EPIC_ANIMAL => Icons + "Other/icon_random_epic_animal",
        RewardInfo.RANDOM_SPACE_AREA => Icons + "Other/icon_random_area",
        RewardInfo.RANDOM_HAT => Icons + "Other/icon_random_hat",
        _ => null,
    };

    /// <summary>A pet has another picture at each level.</summary>
    internal static string AnimalPicture(string id) => AnimalManager.Instance.GetAnimalVariant(id)?.genusName == GenusName.evolution
        ? $"{id}_lvl{EvolutionManager.Instance.data.GetAnimalEvolutionData(id)?.Level ?? 0}"
        : id;

    internal static string? DecorationPicture(string id) => DecorationManager.Instance.GetDecoration(id, false)?.GetIconSprite(0, DecorationSelectType.right);

    public void SetIconSprite(Image? image, RewardInfo reward)
    {
        if (image is null) return;
        if (GetRewardIcon(reward) is { } icon) Show(image, icon);
        else SetIconSprite(image, reward.GoodsId, reward.Type, reward.UiIcon);
    }

    public void SetIconSprite(Image? image, string rewardId, RewardType type, string? specificName = null)
    {
        if (image is null || rewardId == "") return;
        if (GetRewardIcon(rewardId, type) is { } icon) Show(image, icon);
        else Run(DownloadIconTexture(rewardId, type, image, specificName));
    }

    void Show(Image image, Sprite icon)
    {
        (image.Sprite, image.Enabled) = (icon, true);
        _loadingImgMap.Remove(image);
    }
}
