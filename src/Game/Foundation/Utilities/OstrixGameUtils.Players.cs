namespace Trovano;

// How names and pictures of other players are shown. A name may begin with its language: "[fr]Zoé". That part is not shown.
public static partial class OstrixGameUtils
{
    const int ShortestTag = 3;
    const string UnknownAvatar = "Ostrix/Textures/Icons/PVP/avatar0000";

    public static string GetPlayerName(string? name)
    {
        string shown = Plain(name);
        int most = PVPManager.Instance.data.playerNameMaxSize;
        if (shown.Length <= most) return shown;
        return char.IsHighSurrogate(shown[most - 1]) ? shown[..(most - 1)] : shown[..most];
    }

    /// <summary>A text by another player, without the tags that would colour or enlarge it.</summary>
    public static string Plain(string? written) => WithoutTag(written ?? "").Replace('<', '‹');

    static string WithoutTag(string name)
    {
        int end = name.IndexOf(']');
        return name.StartsWith('[') && end >= ShortestTag ? name[(end + 1)..] : name;
    }

    public static void SetPlayerName(Text? playerName, string? name)
    {
        if (playerName.Live is not { } text) return;
        text.Value = GetPlayerName(name);
        text.Object.On = text.Value.Length > 0;
    }

    /// <summary>
    /// Shows an avatar and returns true if it is known. For an unknown one the picture of an unknown player is shown, or the old picture stays.
    /// </summary>
    public static bool SetPlayerAvatar(Image? playerIcon, string avatarId, bool nullable)
    {
        if (PVPManager.Instance.data.IsAvatarExist(avatarId))
        {
            RewardManager.Instance.SetIconSprite(playerIcon, avatarId, RewardType.PvpAvatar);
            return true;
        }
        if (nullable && playerIcon.Live is { } icon) icon.Sprite = Resources.Load<Sprite>(UnknownAvatar);
        return false;
    }

    /// <summary>Shows the picture of a clan and returns true if it has one; otherwise the image is hidden.</summary>
    public static bool SetClanAvatar(Image? clanIcon, string avatarId, bool nullable)
    {
        var picture = PVPManager.Instance.data.GetClanAvatar(avatarId, nullable);
        if (clanIcon.Live is { } icon)
        {
            icon.Sprite = picture;
            icon.Object.On = picture is not null;
        }
        return picture is not null;
    }
}
