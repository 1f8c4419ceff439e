namespace Trovano;

/// <summary>The player as the game's server knows him, and as others see him.</summary>
public sealed class PVPUserData
{
    string _playerName = "", _avatar = "", _clanAvatar = "";

    /// <summary>Empty until he has logged in.</summary>
    public string gameUserId = "";

    public string customLang = "";

    /// <summary>Points of this season: now, the most ever, and before the last race.</summary>
    public int currentScore, bestScore, lastScore;

    /// <summary>With its language in front: "[de]Krümel".</summary>
    public string playerName { get => _playerName; set => Show(ref _playerName, value); }

    public string avatar { get => _avatar; set => Show(ref _avatar, value); }

    // The clans fill these in.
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

/// <summary>Prizes of this season that were taken, by the points that they need.</summary>
public sealed class PVPCurrentSeasonUnclaimedRewardsData
{
    public int seasonId;
    public List<int>? needScore = [];
}

/// <summary>What the season before still owes.</summary>
public sealed class PVPPreviousSeasonUnclaimedRewardsData
{
    public int seasonId;
    public List<PVPScoreRewardData>? scoreRewards = [];
    public PVPFinalRewardData? finalRewards;
}
