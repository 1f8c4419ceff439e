using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>What a clan rides for this week.</summary>
public sealed class ClanMissionData
{
    public bool isHaveMission, isClaimedRewards;
    public int eventId, count;
    public string rewards = "";
    public List<ClanMissionItemData> list = [];

    /// <summary>This week's, which can be ridden for while last week's reward still waits.</summary>
    public List<ClanMissionItemData> next = [];

    /// <summary>Of this player.</summary>
    public int distanceContribution, switchAnimalContribution, pvpScoreContribution;

    /// <summary>Moments of the game's own clock, once the reply has arrived.</summary>
    public long startTimestamp, endTimestamp;
    public int timeToStart, timeToEnd;

    public bool IsDone => list.Count > 0 && list.TrueForAll(static mission => mission.IsFinished());
}

public sealed class ClanMissionItemData
{
    public int missionId, goal, progress;

    /// <summary>1 for ordinary rides, 2 for races.</summary>
    public int modeValue;

    /// <summary>Metres, jumps or points of races; with even numbers the best ride counts, and not all of them together.</summary>
    public int typeValue;

    [JsonConverter(typeof(JsonStringEnumConverter<Area>))]
    public Area scene = Area.None;

    [JsonIgnore] public ActiveWorldState mode;
    [JsonIgnore] public EventMissionType type;
    [JsonIgnore] public bool topScore;

    public bool IsAllArea() => scene is Area.None or Area.Tutorial;
    public bool IsFinished() => progress >= goal;

    /// <summary>False for one of another version of the game: it is shown, and not counted here.</summary>
    internal bool Understand()
    {
        (mode, type, topScore) = (ClanAims.ModeOf(modeValue), ClanAims.TypeOf(typeValue), typeValue % 2 == 0);
        return modeValue is 1 or 2 && typeValue is >= 1 and <= 6;
    }

    /// <summary>As "clanmission_transfer_area_top".</summary>
    public string TitleKey => ClanAims.Key("clanmission_", type, IsAllArea(), mode, topScore);

    public string Title => Texts.Find(TitleKey) is null ? TitleKey : Texts.Format(TitleKey, $"{goal:N0}", IsAllArea() ? "" : ZooAirshipUpgradeManager.Instance.GetAreaDesc(scene));
}
