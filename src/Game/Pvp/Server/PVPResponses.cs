namespace Trovano;

// What the game's server answers about races. The fields have the names of its keys.

public sealed class PVPResponseGetRaceRivals
{
    /// <summary>The addresses from which the rivals' rides can be downloaded.</summary>
    public List<string>? rivalList = [];

    public int total;
    public List<PVPResponseGetRaceRivalsTrackListItemData>? trackList = [];
}

/// <summary>The rival on a lane.</summary>
public sealed class PVPResponseGetRaceRivalsTrackListItemData
{
    public int track;

    /// <summary>Empty if the player cannot befriend him.</summary>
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

    /// <summary>Seconds until the server has a newer list.</summary>
    public int secToUpdate;
}

public sealed class PVPLeaderboardItemData
{
    public string gameUserId = "", name = "", avatar = "", clanName = "", clanAvatar = "";
    public int rank, curScore, bestDistance;
}
