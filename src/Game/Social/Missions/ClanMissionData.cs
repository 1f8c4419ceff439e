using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>A clan's missions of the week.</summary>
public sealed class ClanMissionData
{
    public bool isHaveMission, isClaimedRewards;
    public int eventId, count;
    public string rewards = "";
    public List<ClanMissionItemData> list = [];

    /// <summary>This week's missions, if last week's reward was not taken yet. They can already be worked on.</summary>
    public List<ClanMissionItemData> next = [];

    /// <summary>What this player has contributed.</summary>
    public int distanceContribution, switchAnimalContribution, pvpScoreContribution;

    /// <summary>In seconds of the game's clock. They are set when the reply arrives, from <c>timeToStart</c> and <c>timeToEnd</c>.</summary>
    public long startTimestamp, endTimestamp;
    public int timeToStart, timeToEnd;

    public bool IsDone => list.Count > 0 && list.TrueForAll(static mission => mission.IsFinished());
}

public sealed class ClanMissionItemData
{
    public int missionId, goal, progress;

    /// <summary>1 for ordinary rides, 2 for races.</summary>
    public int modeValue;

    /// <summary>What is counted: metres, jumps or race points. With an even number only the best ride counts, and not the sum of all.</summary>
    public int typeValue;

    [JsonConverter(typeof(JsonStringEnumConverter<Area>))]
    public Area scene = Area.None;

    [JsonIgnore] public ActiveWorldState mode;
    [JsonIgnore] public EventMissionType type;
    [JsonIgnore] public bool topScore;

    public bool IsAllArea() => scene is Area.None or Area.Tutorial;
    public bool IsFinished() => progress >= goal;

    /// <summary>
    /// Translates the server's numbers. Returns false if this version of the game does not know them: the mission is then shown, but can't be
    /// counted.
    /// </summary>
    internal bool Understand()
    {
        (mode, type, topScore) = (ClanAims.ModeOf(modeValue), ClanAims.TypeOf(typeValue), typeValue % 2 == 0);
        return modeValue is 1 or 2 && typeValue is >= 1 and <= 6;
    }

    /// <summary>The id of the title's text, such as "clanmission_transfer_area_top".</summary>
    public string TitleKey => ClanAims.Key("clanmission_", type, IsAllArea(), mode, topScore);

    public string Title =>
        Texts.Find(TitleKey) is null ? TitleKey : Texts.Format(TitleKey, $"{goal:N0}", IsAllArea() ? "" : ZooAirshipUpgradeManager.Instance.GetAreaDesc(scene));
}
