namespace Trovano;

// What the game's server answers about races. The names are those of its replies.

public sealed class PVPResponseGetRaceRivals
{
    /// <summary>Where their rides can be fetched.</summary>
    public List<string>? rivalList = [];

    public int total;
    public List<PVPResponseGetRaceRivalsTrackListItemData>? trackList = [];
}

/// <summary>Who rides on a lane.</summary>
public sealed class PVPResponseGetRaceRivalsTrackListItemData
{
    public int track;

    /// <summary>Empty for somebody whom one cannot befriend.</summary>
    public string gameUserId = "";

    public string clanName = "", clanAvatar = "";
}

public sealed class PVPResponseGetUploadUrl
{
    public string fileName = "", uploadUrl = "";
}

public sealed class PVPResponseUploadRaceResult
{
    public int curScore, bestScore;
}

public sealed class PVPResponseGetLeaderboardList
{
    public int seasonId;

    /// <summary>The best first.</summary>
    public List<PVPLeaderboardItemData>? list = [];

    public PVPLeaderboardItemData? selfRank;

    /// <summary>Seconds until there is a newer one.</summary>
    public int secToUpdate;
}

public sealed class PVPLeaderboardItemData
{
    public string gameUserId = "", name = "", avatar = "", clanName = "", clanAvatar = "";
    public int rank, curScore, bestDistance;
}
