namespace Trovano;

// Animals that were won before they have a place. They are the player's, and move in with their world.
public sealed partial class RewardManager
{
    readonly CloudString _UnlockAnimalData = new("RewardManager_UnlockAnimalData", PersistenceType.Latest);
    readonly CloudBool hasNewAnimalsInUnlockTips = new("HAS_NEWANIMAL_INTIPS", false, PersistenceType.Latest);
    readonly CloudInt newAnimalFUTE = new("HAS_NEWANIMAL_FUTE", 0, PersistenceType.Highest);

    /// <summary>"iap_animal_zebra3" is zebra3.</summary>
    static string AnimalOf(string id) => id.Replace("iap_", "").Replace("animal_", "").Replace("kt_", "");

    internal bool IsWaiting(string animal) => _UnlockAnimalData.Value.Contains(animal, StringComparison.Ordinal);

    /// <summary>
    /// Whether a granted animal can move in now. One whose world is closed belongs to the player all the same, and moves in with it.
    /// </summary>
    public bool IsCanUnlockAnimal(string rewardId)
    {
        string animal = rewardId == RewardInfo.RANDOM_ANIMAL ? rewardId : AnimalOf(rewardId);
        if (!AnimalManager.Instance.IsAnimalLocked(animal, true)) return true;
        ZooManager.Instance.AddDatabaseAnimal(animal);
        Report.Event("receive_animals", ("get_animals", animal));
        hasNewAnimalsInUnlockTips.Value = true;
        return false;
    }

    /// <summary>Lists of earlier versions held animals that the player did not have yet.</summary>
    public void CheckUnlockAnimal()
    {
        string waiting = AnimalOf(_UnlockAnimalData.Value);
        if (waiting == "") return;
        string still = "";
        foreach (string animal in waiting.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (AnimalManager.Instance.IsAnimalLocked(animal, true)) still += animal + ",";
            else UnlockAnimal(animal);
        }
        _UnlockAnimalData.Value = still;
        Cloud.Provider.Storage.Save();
    }

    public bool UnlockAnimal(string animal)
    {
        if (AnimalManager.Instance.GetAnimalVariant(animal) is null) return false;
        ZooManager.Instance.AddAnimalByAnimalId(animal);
        Report.Event("receive_animals", ("receive_animals", animal));
        return true;
    }

    /// <summary>Something new stands in the list of waiting animals.</summary>
    public bool CheckUnlockAnimalTipsNotice() => hasNewAnimalsInUnlockTips.Value;

    /// <summary>The window, if there is one; it closes by the player's hand.</summary>
    public GameObject? ShowUnlockAnimalTips() => null;
    public void HideUnlockAnimalTips() { }
}
