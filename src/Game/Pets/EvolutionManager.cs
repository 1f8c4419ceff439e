namespace Trovano;

/// <summary>Pets. One at a time grows with the metres that the player rides: it hatches from an egg, and gets stars and new stages.</summary>
public sealed partial class EvolutionManager : Singleton<EvolutionManager>
{
    public const string
        EVENT_EVO_DATA_CHANGED = nameof(EVENT_EVO_DATA_CHANGED), EVENT_EVO_ANIMAL_CHANGED = nameof(EVENT_EVO_ANIMAL_CHANGED),
        EVENT_EVO_ANIMAL_EVOLVED = "EVENT_ANIMAL_EVOLVED", EVENT_EVO_ANIMAL_PROPERTY_CHANGED = nameof(EVENT_EVO_ANIMAL_PROPERTY_CHANGED),
        EVOLUTION_TIMER = nameof(EVOLUTION_TIMER);

    Routine? newDay, skills;

    public EvolutionDataController data => field ??= new();
    public EvolutionUIController ui { get; } = new();

    /// <summary>The id of the pet that is growing; empty if the player has none. The id of an animal that is not a pet is ignored.</summary>
    public string CurrentAnimalId
    {
        get => data.CurrentAnimal;
        set
        {
            if (data.GetAnimalEvolutionData(value) is null) return;
            data.CurrentAnimal = value;
            Cloud.Provider.Storage.Save();
            OstrixEventManager.Instance.PostNotify(EVENT_EVO_ANIMAL_CHANGED, new OstrixAny<string>(value));
        }
    }

    public AnimalEvolutionData? GetCurrentAnimalData() => data.GetAnimalEvolutionData(CurrentAnimalId);
    public bool IsOpenEvoSystem() => CurrentAnimalId != "";

    public int Diamond
    {
        get => data.Diamonds;
        set
        {
            data.Diamonds = value;
            PlayerProfile.Refresh();
        }
    }

    /// <summary>Pays with diamonds. Returns false if the player has too few.</summary>
    public bool PayDimaond(int count)
    {
        if (count > Diamond) return false;
        Report.Event(ThinkingDataDiamondConstants.EVENT_DIAMOND, (ThinkingDataDiamondConstants.PK_SPEND, $"{count}"));
        data.Diamonds -= count;
        Cloud.Provider.Storage.Save();
        return true;
    }

    public bool FeedAnimal(string animalId, int hours)
    {
        if (data.GetAnimalEvolutionData(animalId) is not { } pet) return false;
        pet.Feed(hours, sendEvent: true);
        return true;
    }

    public override void OnStart()
    {
        CheatOptions.Current.EvolutionAnimal = CurrentAnimalId;
        if (IsOpenEvoSystem()) Init();
    }

    public override void OnFocus(bool focused)
    {
        if (focused && IsOpenEvoSystem()) CheckRefresh();
    }

    void Init()
    {
        ui.AddHomeButton();
        CheckRefresh();
    }

    /// <summary>Starts the timers for the next day and for the next pet that loses its good mood. Guides and shows that are running go on.</summary>
    public void CheckRefresh()
    {
        CheckNewDay();
        CheckSkillTimer();
    }

    void CheckNewDay()
    {
        if (EventTimer.Instance.DailyCheck(EVOLUTION_TIMER))
        {
            data.SetNewDay();
            Report.Event(ThinkingDataEvolutionConstants.EVENT_PETTING, (ThinkingDataEvolutionConstants.PK_FIRST_OPEN, ThinkingDataEvolutionConstants.PV_OPEN));
        }
        newDay?.Stop();
        newDay = Run(DelayDoSomething(EventTimer.Instance.GetSecondsTillNextDay(EVOLUTION_TIMER) + 1, CheckNewDay));
    }

    void CheckSkillTimer()
    {
        int left = data.ResetSkillModifier();
        skills?.Stop();
        skills = left > 0 ? Run(DelayDoSomething(left + 1, CheckSkillTimer)) : null;
    }

    static Steps DelayDoSomething(int seconds, Action action)
    {
        yield return Waits.RealSeconds(seconds);
        action();
    }

    /// <summary>
    /// Adds the metres of a ride to the current pet, up to the day's limit. The pet is updated even when nothing is added, because it then forgets
    /// what the last ride has brought.
    /// </summary>
    public void UpdateMissionData(EventMissionType type, int value)
    {
        if (type != EventMissionType.RunDistance || GetCurrentAnimalData() is not { } pet) return;
        int left = Math.Max(data.DailyMissionLimit - data.DailyMissionValue, 0);
        data.DailyMissionValue += pet.UpdateMission(
            Math.Min(WithBonus(value, WeeklyEventManager.Instance.GetEffectBuffType(), WeeklyEventManager.Instance.GetEffectBuffMultiplier()), left));
    }

    /// <summary>The levels of all pets together, for the play report. An egg has none.</summary>
    [Reported]
    static int PetLevels => Existing is { } pets ? EvolutionDataController.freeAnimals.Sum(id => pets.data.GetAnimalEvolutionData(id)?.Level ?? 0) : 0;

    /// <summary>Some weeks' events make metres count for more, by this percentage.</summary>
    internal static int WithBonus(int metres, WeeklyBuffEffectType buff, float percent) =>
        buff == WeeklyBuffEffectType.PettingZooExpMultiplier ? metres + (int)(percent / 100 * metres) : metres;
}
