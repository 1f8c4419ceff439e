namespace Trovano;

/// <summary>A challenge that a day may bring, and how far the player is with it.</summary>
public sealed class DailyMissionData
{
    const int Finished = 1, Paid = 2;

    /// <summary>Progress of these types goes to the first challenge in the table that has the type, so there may be only one of each.</summary>
    static readonly DailyMissionType[] onlyOnce = [DailyMissionType.RunDistance, DailyMissionType.Transfer, DailyMissionType.SmashBoxObstacle];

    readonly CloudFloat progress, best;
    readonly CloudInt state;
    readonly CloudBool alreadySelect, unableSelect, active;

    public readonly string missionId, dailyMissionDescribeKey;
    public readonly DailyMissionType missionType;
    public readonly float missionTarget;

    /// <summary>0 is easy, 2 is hard. Each day has one of each.</summary>
    public readonly int difficulty;
    public readonly DailyMissionCalculationType calculationType;

    /// <summary>The kind of ride in which it is done.</summary>
    public readonly ActiveWorldState runModel;

    /// <summary>The coins that it pays. They depend on the airship's level, and are filled in when the screen shows them.</summary>
    public int rewardCount;

    DailyMissionData(Row row)
    {
        (missionId, missionType, missionTarget, difficulty) = (row.MissionId, row.MissionType, row.MissionTarget, row.Difficulty);
        (calculationType, runModel, dailyMissionDescribeKey) = ((DailyMissionCalculationType)row.CalculationType, row.RunModel, row.DailyMissionDescribeKey);
        progress = new(missionId + "_progress", 0, PersistenceType.Latest);
        best = new(missionId + "_best", 0, PersistenceType.Latest);
        state = new(missionId + "_rewardstate", PersistenceType.Latest);
        alreadySelect = new(missionId + "_alreadyselect", false, PersistenceType.Latest);
        unableSelect = new(missionId + "_unableselect", false, PersistenceType.Latest);
        active = new(missionId + "_active", false, PersistenceType.Latest);
    }

    /// <summary>Null for a line that makes no sense.</summary>
    public static DailyMissionData? Create(string data) => Content.Row<Row>(data) is { } row ? new(row) : null;

    [ContentCheck(DailyMissionDataController.Challenges + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.MissionId);
        Content.RequireOnce(rows.Where(static row => onlyOnce.Contains(row.MissionType)).ToArray(), static row => $"{row.MissionType}");
        foreach (var row in rows) Texts.Require(row.DailyMissionDescribeKey, row);
    }

    sealed record Row
    {
        [Filled] public required string MissionId { get; init; }
        public required DailyMissionType MissionType { get; init; }
        [Between(0.1, 100_000)] public required float MissionTarget { get; init; }
        [Between(0, 2)] public required int Difficulty { get; init; }
        [Between(0, 1)] public int CalculationType { get; init; }
        public required ActiveWorldState RunModel { get; init; }
        [Filled] public required string DailyMissionDescribeKey { get; init; }
    }

    public float Progress { get => progress.Value; set => progress.Value = value; }

    /// <summary>The progress to show. If everything has to be done in one ride, it is that of the best ride.</summary>
    public float Reached => MathF.Max(Progress, best.Value);
    public bool ShowsBest => best.Value > Progress;

    public int State { get => state.Value; set => state.Value = value; }
    public bool IsFinish => State >= Finished;
    public bool IsGetReward => State >= Paid;

    /// <summary>True if it was chosen today, even if another one has replaced it since.</summary>
    public bool IsAlreadySelect { get => alreadySelect.Value; set => alreadySelect.Value = value; }

    /// <summary>True if the player cannot do it, or has nothing left to do for it.</summary>
    public bool UnableSelect { get => unableSelect.Value; set => unableSelect.Value = value; }
    public bool IsActive { get => active.Value; set => active.Value = value; }

    public string Description => Texts.Format(dailyMissionDescribeKey, missionTarget) ?? dailyMissionDescribeKey;

    public void AddProgress(float addCount)
    {
        Progress += addCount;
        if (Progress >= missionTarget && State < Finished) State = Finished;
    }

    /// <summary>Remembers how near a ride came. It counts for nothing, but the player wants to know it.</summary>
    public void CameNear(float inOneRide)
    {
        if (inOneRide > best.Value) best.Value = inOneRide;
    }

    public void MarkPaid() => State = Paid;

    public void ResetData()
    {
        (Progress, best.Value, State) = (0, 0, 0);
        IsAlreadySelect = UnableSelect = IsActive = false;
    }
}
