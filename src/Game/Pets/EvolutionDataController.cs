namespace Trovano;

/// <summary>All pets, and how much of the day's riding counts for them.</summary>
public sealed class EvolutionDataController
{
    public const string Table = "Ostrix/Config/EvolutionConfig";
    const int SLOT_VALUE = 0, SLOT_LIMIT = 1, SLOT_TIMES = 2;

    public readonly int missionLimitDefault = 50_000, missionLimitExt = 50_000, missionLimitExtCost = 50, missionLimitExtTimes = 5, goodStatusDefaultHours = 24;

    readonly List<AnimalEvolutionData> evolutionDatas = [];
    readonly CloudString currentAnimal = new("EvolutionDataController_currentAnimal", PersistenceType.Latest);
    readonly CloudCurrencyInt dimaond = new("EvolutionDataController_dimaond");
    readonly CloudDailyRecord daily;

    public EvolutionDataController()
    {
        daily = new("EvolutionDataController_dailyRecord", [0, missionLimitDefault, 0], MigrateLegacyExt);
        foreach (string line in ConfigTable.Rows(Table))
            if (AnimalEvolutionLevelData.Create(line) is { } row) GetAnimalEvolutionData(row.animalId)?.AddLevelData(row);
    }

    /// <summary>The ids of the pets that the player gets for free. He gets one after another, each when the last one is fully grown.</summary>
    public static IEnumerable<string> freeAnimals => NamedSkins.Of(GenusName.evolution).Select(static pet => pet.Name);

    public string CurrentAnimal { get => currentAnimal.Value; set => currentAnimal.Value = CheatOptions.Current.EvolutionAnimal = value; }
    public int Diamonds { get => dimaond.Value; set => dimaond.Value = value; }

    public int DailyMissionValue { get => daily[SLOT_VALUE]; set => daily[SLOT_VALUE] = value; }
    public int DailyMissionLimit { get => daily[SLOT_LIMIT]; set => daily[SLOT_LIMIT] = value; }
    public int DailyMissionTimes { get => daily[SLOT_TIMES]; set => daily[SLOT_TIMES] = value; }

    /// <summary>Null for an animal that is not a pet.</summary>
    public AnimalEvolutionData? GetAnimalEvolutionData(string animalId)
    {
        if (animalId == "") return null;
        // A plain loop, because the zoo's screen calls this twice a second.
        foreach (var pet in evolutionDatas)
            if (pet.animalId == animalId) return pet;
        if (AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)?.GetVariant(animalId) is null) return null;
        evolutionDatas.Add(new(animalId));
        return evolutionDatas[^1];
    }

    /// <summary>Gives the player a random pet that he lacks and returns its id; empty if he has them all.</summary>
    public string SendFreeAnimal()
    {
        var missing = freeAnimals.Where(static id => !ZooManager.Instance.HasAnimalById(id)).ToArray();
        if (missing.Length == 0) return "";
        string id = World.Dice.Pick(missing);
        CurrentAnimal = id;
        ZooManager.Instance.AddAnimalByAnimalId(id);
        return id;
    }

    public bool BuyLimit()
    {
        if (DailyMissionTimes >= missionLimitExtTimes || !EvolutionManager.Instance.PayDimaond(missionLimitExtCost)) return false;
        DailyMissionLimit += missionLimitExt;
        DailyMissionTimes++;
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(EvolutionManager.EVENT_EVO_DATA_CHANGED);
        return true;
    }

    public void SetNewDay()
    {
        daily.Reset();
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(EvolutionManager.EVENT_EVO_DATA_CHANGED);
    }

    /// <summary>Applies the skills of all pets. Returns after how many seconds the next one loses its good mood; 0 if none is in one.</summary>
    public int ResetSkillModifier()
    {
        int soonest = 0;
        foreach (var pet in evolutionDatas)
            if (pet.ResetSkillModifier() is >= 0 and var left && (left < soonest || soonest < 1)) soonest = left;
        return soonest;
    }

    /// <summary>Moves what was bought today from the place where the first versions saved it.</summary>
    void MigrateLegacyExt()
    {
        const string bought = "EvolutionDataController_dailyMissionTimes";
        if (!DataManager.HasKey(bought) || !DataManager.HasKey(EvolutionManager.EVOLUTION_TIMER)) return;
        if (DataManager.GetLong(EvolutionManager.EVOLUTION_TIMER) / SecondsIn.Day != CloudDailyRecord.Today) return;
        int times = Math.Min(missionLimitExtTimes, DataManager.GetInt(bought));
        if (times <= 0) return;
        DailyMissionTimes = times;
        DailyMissionLimit = missionLimitDefault + times * missionLimitExt;
    }
}
