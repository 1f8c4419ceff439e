namespace Trovano;

/// <summary>The player as the game's server knows him, and as others see him.</summary>
public sealed class PVPUserData
{
    string _playerName = "", _avatar = "", _clanAvatar = "";

    /// <summary>Empty until the player has logged in.</summary>
    public string gameUserId = "";

    public string customLang = "";

    /// <summary>Points in this season: now, the most that the player ever had, and before the last race.</summary>
    public int currentScore, bestScore, lastScore;

    /// <summary>The name with its language in front: "[de]Krümel".</summary>
    public string playerName { get => _playerName; set => Show(ref _playerName, value); }

    public string avatar { get => _avatar; set => Show(ref _avatar, value); }

    // These values come from the clans.
    public int ClanId { get; set; } = -1;
    public string ClanName { get; set; } = "";
    public string ClanAvatar { get => _clanAvatar; set => Show(ref _clanAvatar, value); }
    public int ClanMemberNum { get; set; }

    public PVPCurrentSeasonUnclaimedRewardsData? curSeasonClaimedRewards;
    public PVPPreviousSeasonUnclaimedRewardsData? previousSeasonUnclaimedRewards;

    static void Show(ref string shown, string value)
    {
        if (shown == value) return;
        shown = value;
        OstrixEventManager.Instance.PostNotify(PVPDataController.PVP_PLAYER_INFO_CHANGE);
    }
}

/// <summary>The prizes of this season that the player has taken, by the points that they need.</summary>
public sealed class PVPCurrentSeasonUnclaimedRewardsData
{
    public int seasonId;
    public List<int>? needScore = [];
}

/// <summary>What the last season still owes the player.</summary>
public sealed class PVPPreviousSeasonUnclaimedRewardsData
{
    public int seasonId;
    public List<PVPScoreRewardData>? scoreRewards = [];
    public PVPFinalRewardData? finalRewards;
}
