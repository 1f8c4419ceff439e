using System.Globalization;

namespace Trovano;

/// <summary>A challenge that a day may bring, and how far the player is with it.</summary>
public sealed class DailyMissionData
{
    const int Columns = 7, Finished = 1, Paid = 2;

    CloudFloat progress = null!;
    CloudInt state = null!;
    CloudBool alreadySelect = null!, unableSelect = null!, active = null!;

    public string missionId = "";
    public DailyMissionType missionType;
    public float missionTarget;

    /// <summary>0 is easy, 2 is hard. A day has one of each.</summary>
    public int difficulty;
    public DailyMissionCalculationType calculationType;

    /// <summary>Where it is played.</summary>
    public ActiveWorldState runModel;
    public string dailyMissionDescribeKey = "";

    /// <summary>Coins, by the airship as it is when the screen shows it.</summary>
    public int rewardCount;

    /// <summary>None for a line that makes no sense. Numbers are written with a point, whatever the player's own country does.</summary>
    public static DailyMissionData? Create(string data)
    {
        string[] fields = data.Split(',');
        if (fields.Length < Columns || !Enum.TryParse(fields[1], ignoreCase: true, out DailyMissionType type)
            || !float.TryParse(fields[2], NumberStyles.Float, CultureInfo.InvariantCulture, out float target)
            || !int.TryParse(fields[3], CultureInfo.InvariantCulture, out int difficulty)
            || !Enum.TryParse(fields[5], ignoreCase: true, out ActiveWorldState place)) return null;
        _ = int.TryParse(fields[4], CultureInfo.InvariantCulture, out int calculation);
        string id = fields[0];
        return new()
        {
            missionId = id,
            missionType = type,
            missionTarget = target,
            difficulty = difficulty,
            calculationType = (DailyMissionCalculationType)calculation,
            runModel = place,
            dailyMissionDescribeKey = fields[6],
            progress = new(id + "_progress", 0, PersistenceType.Latest),
            state = new(id + "_rewardstate", PersistenceType.Latest),
            alreadySelect = new(id + "_alreadyselect", false, PersistenceType.Latest),
            unableSelect = new(id + "_unableselect", false, PersistenceType.Latest),
            active = new(id + "_active", false, PersistenceType.Latest),
        };
    }

    public float Progress { get => progress.Value; set => progress.Value = value; }
    public int State { get => state.Value; set => state.Value = value; }
    public bool IsFinish => State >= Finished;
    public bool IsGetReward => State >= Paid;

    /// <summary>Chosen today, even if another one has taken its place since.</summary>
    public bool IsAlreadySelect { get => alreadySelect.Value; set => alreadySelect.Value = value; }

    /// <summary>The player could not do it, or has nothing left to do for it.</summary>
    public bool UnableSelect { get => unableSelect.Value; set => unableSelect.Value = value; }
    public bool IsActive { get => active.Value; set => active.Value = value; }

    public string Description => Texts.Format(dailyMissionDescribeKey, missionTarget) ?? dailyMissionDescribeKey;

    public void AddProgress(float addCount)
    {
        Progress += addCount;
        if (Progress >= missionTarget && State < Finished) State = Finished;
    }

    public void MarkPaid() => State = Paid;

    public void ResetData()
    {
        (Progress, State) = (0, 0);
        IsAlreadySelect = UnableSelect = IsActive = false;
    }
}
