namespace Trovano;

/// <summary>A pet: how far it has grown, and how long it is in a good mood. It helps the player only while it is.</summary>
public sealed class AnimalEvolutionData(string animalId)
{
    readonly CloudInt
        level = Saved(animalId, "level"), star = Saved(animalId, "star"),
        missionProgress = Saved(animalId, "missionProgress");

    readonly CloudLong goodStatusTimer = new($"{animalId}_evo_goodStatusTimer", 0, PersistenceType.HighestAndLatest);

    static CloudInt Saved(string animalId, string what) => new($"{animalId}_evo_{what}", 0, PersistenceType.HighestAndLatest);

    public string animalId { get; } = animalId;
    public List<AnimalEvolutionLevelData> levelData { get; } = [];

    /// <summary>How many metres the last run has added.</summary>
    public int missionDeltaValue { get; private set; }

    public int Level => level.Value;
    public int Star => star.Value;
    public int MissionProgress => missionProgress.Value;

    static long Now => EventTimer.Instance.GetCurrTimeLocal();

    /// <summary>How long the good mood lasts, in seconds; 0 or less when it is over.</summary>
    public int GoodStatusTimeLeft => EventTimer.SecondsUntilLocal(goodStatusTimer.Value);

    public void AddLevelData(AnimalEvolutionLevelData row) => levelData.Add(row);
    public AnimalEvolutionLevelData? GetCurrentLevelData() => levelData.ElementAtOrDefault(Math.Max(Level, 0));
    public int GetMaxStars() => GetCurrentLevelData()?.GetMaxStars() ?? 0;
    public int GetNextStarTarget() => GetCurrentLevelData()?.GetNextStarTarget(Star) ?? 0;
    public UpgradeValueModifier? GetSkill(int skillIndex) => GetCurrentLevelData()?.GetSkill(skillIndex, Star);

    /// <summary>The same skill after the next star or stage.</summary>
    public UpgradeValueModifier? GetNextSkill(int skillIndex) => Star < GetMaxStars()
        ? GetCurrentLevelData()?.GetSkill(skillIndex, Star + 1)
        : levelData.ElementAtOrDefault(Level + 1)?.GetSkill(skillIndex, 0);

    bool IsAtTarget => MissionProgress >= GetNextStarTarget();
    bool IsLastLevel => Level >= levelData.Count - 1;

    public bool Upgradable => IsAtTarget && Star < GetMaxStars();
    public bool Evolvable => !IsLastLevel && Star >= GetMaxStars() && IsAtTarget;

    /// <summary>True if the pet can get its next star or stage, and the player only has to press the button.</summary>
    public bool IsReady => Upgradable || Evolvable;

    public bool IsMaxLevel => IsLastLevel && Star >= GetMaxStars();

    /// <summary>The progress to the next star, from 0 to 1. It is 1 for a pet that is not in the table.</summary>
    public float Progress => IsMaxLevel || GetNextStarTarget() is 0 ? 1 : Math.Clamp((float)MissionProgress / GetNextStarTarget(), 0, 1);

    /// <summary>Adds metres of a run. More than the next star needs is lost until the player has taken that star.</summary>
    public int UpdateMission(int delta)
    {
        missionDeltaValue = 0;
        int missing = GetNextStarTarget() - MissionProgress;
        if (missing <= 0) return 0;
        missionDeltaValue = Math.Min(delta, missing);
        missionProgress.Value += missionDeltaValue;
        Tell(EvolutionManager.EVENT_EVO_ANIMAL_PROPERTY_CHANGED);
        return missionDeltaValue;
    }

    public bool Upgrade(bool ignoreLimit)
    {
        if (Level <= 0 || Star >= GetMaxStars() || !ignoreLimit && !IsAtTarget) return false;
        star.Value++;
        Celebrate(EvolutionManager.EVENT_EVO_ANIMAL_PROPERTY_CHANGED);
        return true;
    }

    /// <summary>Brings the pet to its next stage.</summary>
    public bool Evolve(bool ignoreLimit)
    {
        if (IsLastLevel || !ignoreLimit && !Evolvable) return false;
        level.Value++;
        star.Value = 0;
        Celebrate(EvolutionManager.EVENT_EVO_ANIMAL_EVOLVED);
        return true;
    }

    void Celebrate(string news)
    {
        missionProgress.Value = 0;
        Feed(EvolutionManager.Instance.data.goodStatusDefaultHours, sendEvent: false);
        Cloud.Provider.Storage.Save();
        Tell(news);
    }

    public void Feed(int hours, bool sendEvent)
    {
        if (hours < 0) return;
        goodStatusTimer.Value = Math.Max(Now, goodStatusTimer.Value) + hours * SecondsIn.Hour;
        if (sendEvent)
        {
            Cloud.Provider.Storage.Save();
            Tell(EvolutionManager.EVENT_EVO_ANIMAL_PROPERTY_CHANGED);
        }
        EvolutionManager.Instance.CheckRefresh();
    }

    public void Reset()
    {
        level.Value = star.Value = missionProgress.Value = 0;
        goodStatusTimer.Value = 0;
    }

    void Tell(string news) => OstrixEventManager.Instance.PostNotify(news, new OstrixAny<string>(animalId));

    /// <summary>Applies the pet's skills to the whole game while it is in a good mood. Returns how many seconds that lasts.</summary>
    public int ResetSkillModifier()
    {
        var all = UpgradeManager.Instance.globalUpgrades;
        foreach (var skill in levelData.SelectMany(static row => row.skills)) all.RemoveModifier(skill);
        int left = GoodStatusTimeLeft;
        if (left < 1) goodStatusTimer.Value = 0;
        else
            for (int i = 0; i < 2; i++)
                if (GetSkill(i) is { } skill) all.ApplyModifier(skill);
        return left;
    }
}
