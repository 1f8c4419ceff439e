namespace Trovano;

/// <summary>A small goal for the next rides, paid in coins. The missions of the tables never change: the player works on copies of them.</summary>
public sealed partial class Mission
{
    const int LastRegular = 9999, FirstPay = 80;

    /// <summary>The number of the mission's pattern, which sets the fields below, down to the description.</summary>
    public int missionStructure;
    public MissionTask task;
    public float taskTarget;
    public MissionModifier[] modifiers = [];
    public MissionResetCondition resetCondition;
    public float progress;

    /// <summary>For missions that begin anew with each ride: the most progress in a single ride.</summary>
    public float best;
    public MissionStatus status;
    public int id;
    public int difficulty;
    public string localizationStructureTerm = "";

    /// <summary>The keys of texts to insert, or values after <see cref="Literal"/>, which are inserted as they are.</summary>
    public string[] localizationInsertTerms = [];

    public bool displayToGo;
    public Area areaReq = Area.None;
    public MissionAvailability[] availabilities = [];

    /// <summary>How many rides the player has made with this mission.</summary>
    public int numberOfAttempts;

    public bool isBossMission => id > LastRegular;

    /// <summary>The progress that the player is shown, in whole steps, seconds or metres.</summary>
    public int StepsDone => (int)Told;

    /// <summary>During a ride the mission has counted a little more metres than the screen shows. The player is told the smaller number.</summary>
    internal float Told => task == MissionTask.distanceTravelled && resetCondition != MissionResetCondition.never && status != MissionStatus.complete
        && GM.Instance.gameState != GameState.Zoo ? MathF.Min(progress, GM.Instance.RunMetres) : progress;

    /// <summary>
    /// Between rides a mission that begins again at 0 shows the best result so far: the player wants to know how near he was.
    /// </summary>
    public bool ShowsBest => progress == 0 && best >= 1 && GM.Instance is { gameState: GameState.Zoo } or { Ride.IsOver: true };

    /// <summary>Like <see cref="StepsDone"/>, or the best result.</summary>
    public int Reached => ShowsBest ? (int)best : StepsDone;

    /// <summary>How much of the mission is done, from 0 to 1.</summary>
    public float Share => taskTarget > 0 ? Math.Clamp(progress / taskTarget, 0, 1) : 1;

    /// <summary>In coins. In the newest world a mission pays by its difficulty; one from an older world pays like the hardest on offer.</summary>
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
