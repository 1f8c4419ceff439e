using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>This week's tournament from the view of the player's clan. A negative number of seconds means that the moment has passed.</summary>
public sealed class TournamentInfoData
{
    public int isOn, tournamentId;

    /// <summary>0 before the first round, 3 for the semi-final, 4 for the final.</summary>
    public int round;

    public int mode, type;

    [JsonConverter(typeof(JsonStringEnumConverter<Area>))]
    public Area scene = Area.None;

    public int secToStart, secToEnd, secToRoundStart, secToRoundEnd;

    /// <summary>0 if the clan can enter, 1 if it has entered, 99 if it can't.</summary>
    public int enrollInStatus;

    public TournamentRewardInfoData? rewardsInfo;
    public TournamentLeaderboardInfoData? leaderboardInfo;

    [JsonIgnore] public ActiveWorldState modeEnmu;
    [JsonIgnore] public EventMissionType typeEnum;

    public bool IsAllArea() => scene is Area.None or Area.Tutorial;

    internal void Understand() => (modeEnmu, typeEnum) = (ClanAims.ModeOf(mode), ClanAims.TypeOf(type));

    /// <summary>The title, which tells what is counted. The id of its text is, for example, "clan_tournament_transfer_area".</summary>
    public string Title => ClanAims.Key("clan_tournament_", typeEnum, IsAllArea(), modeEnmu) is var key && Texts.Find(key) is null
        ? key : Texts.Format(key, IsAllArea() ? "" : ZooAirshipUpgradeManager.Instance.GetAreaDesc(scene));
}

public sealed class TournamentRewardInfoData
{
    public const int NothingYet = 0, ToClaim = 1, Claimed = 99;

    static readonly string[] places = ["first", "second", "third", "fourth"];

    public int claimStatus;

    /// <summary>The tournament in which the prize was won. The next one may have begun already.</summary>
    public int tournamentId;

    public string rewards = "", rank = "";
    public TournamentTotalRewardData totalList = new();

    /// <summary>The clan's place from 1 to 4; 0 without a prize.</summary>
    public int Place => Array.IndexOf(places, rank) + 1;
}

/// <summary>The prizes of each place: ids of rewards, separated by commas.</summary>
public sealed class TournamentTotalRewardData
{
    public string first = "", second = "", third = "", fourth = "";

    public string Of(int place) => place switch { 1 => first, 2 => second, 3 => third, 4 => fourth, _ => "" };
}

public sealed class TournamentLeaderboardInfoData
{
    public int selfRank, selfScore = -1;
    public List<TournamentRankItemData> list = [];
}

/// <summary>The leaderboard of all clans, by their points of the last weeks.</summary>
public sealed class TournamentRankListData
{
    public int tournamentId, selfRank, selfScore;
    public List<TournamentRankItemData> list = [];
}

public sealed class TournamentRankItemData
{
    public int clanId, rank = -1, score;
    public string clanName = "", clanAvatar = "";
}
