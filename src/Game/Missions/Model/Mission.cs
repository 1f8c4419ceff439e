namespace Trovano;

/// <summary>A small goal for the rides to come, paid in coins. Play changes only copies of what the tables hold.</summary>
public sealed partial class Mission
{
    const int LastRegular = 9999, FirstPay = 80;

    /// <summary>The number of its pattern, which gives all that follows down to the description.</summary>
    public int missionStructure;
    public MissionTask task;
    public float taskTarget;
    public MissionModifier[] modifiers = [];
    public MissionResetCondition resetCondition;
    public float progress;

    /// <summary>The most of it that one ride has brought, where each ride begins anew.</summary>
    public float best;
    public MissionStatus status;
    public int id;
    public int difficulty;
    public string localizationStructureTerm = "";

    /// <summary>Terms of texts, or values that are written as they stand after <see cref="Literal"/>.</summary>
    public string[] localizationInsertTerms = [];

    public bool displayToGo;
    public Area areaReq = Area.None;
    public MissionAvailability[] availabilities = [];

    /// <summary>Runs that were played for it.</summary>
    public int numberOfAttempts;

    public bool isBossMission => id > LastRegular;

    /// <summary>As the player is told it: in whole steps, seconds and metres.</summary>
    public int StepsDone => (int)Told;

    /// <summary>A ride counts a little more for the mission than the player is told that he rode.</summary>
    internal float Told => task == MissionTask.distanceTravelled && resetCondition != MissionResetCondition.never && status != MissionStatus.complete
        && GM.Instance.gameState != GameState.Zoo ? MathF.Min(progress, GM.Instance.RunMetres) : progress;

    /// <summary>The same, and between the rides how near one of them came: whoever had four of five begins with none, and wants to know that.</summary>
    public int Reached => progress == 0 && GM.Instance is { gameState: GameState.Zoo } or { Ride.IsOver: true } ? (int)best : StepsDone;

    /// <summary>How much of it is done, from 0 to 1.</summary>
    public float Share => taskTarget > 0 ? Math.Clamp(progress / taskTarget, 0, 1) : 1;

    /// <summary>Whole coins. In the newest world each mission pays by how hard it is; one from an older world pays like the hardest on offer.</summary>
    public int missionValue
    {
        get
        {
            if (id == 0) return FirstPay;
            if (MissionManager.Instance.GetActiveMissionController() is not { } missions) return 0;
            float value = MissionManager.Instance.GetRawMissionValue(IsOfOlderWorld() ? missions.DifficultyMax : difficulty)
                * UpgradeManager.Companion(UpgradeKeys.babyMissionValueMultiplier)
                * UpgradeManager.Global(UpgradeKeys.babyGlobalMissionValueMultiplier);
            return ZooManager.Instance.GetNiceRoundedNumber(value);
        }
    }

    bool IsOfOlderWorld() => !npsManager.Instance.IsActive
        && ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is { } airship && airship.LastUnlockedAreaIdx != (int)areaReq;

    public Mission Clone()
    {
        var copy = (Mission)MemberwiseClone();
        copy.localizationInsertTerms = [.. localizationInsertTerms];
        copy.modifiers = Array.ConvertAll(modifiers, static m => m.Clone());
        copy.availabilities = Array.ConvertAll(availabilities, static a => a.Clone());
        return copy;
    }
}
