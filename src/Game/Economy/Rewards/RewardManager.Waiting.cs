namespace Trovano;

// Animals that were won before they have a place. They are the player's, and move in with their world.
public sealed partial class RewardManager
{
    readonly CloudString _UnlockAnimalData = new("RewardManager_UnlockAnimalData", PersistenceType.Latest);
    readonly CloudBool hasNewAnimalsInUnlockTips = new(CloudKeyConstants.HAS_NEWANIMAL_INTIPS, false, PersistenceType.Latest);

    /// <summary>"iap_animal_zebra3" is zebra3.</summary>
    static string AnimalOf(string id) => id.Replace("iap_", "").Replace("animal_", "").Replace("kt_", "");

    bool? anyWaiting;

    /// <summary>The zoo's screen asks all the time, so it is looked up only after something has changed.</summary>
    internal bool IsAnyWaiting => anyWaiting ??= UnlockAnimalTipsControl.Waiting().Any();

    internal bool IsWaiting(string animal) => _UnlockAnimalData.Value.Contains(animal, StringComparison.Ordinal);

    /// <summary>
    /// Whether a granted animal can move in now. One whose world is closed belongs to the player all the same, and moves in with it.
    /// </summary>
    public bool IsCanUnlockAnimal(string rewardId)
    {
        string animal = rewardId == RewardInfo.RANDOM_ANIMAL ? rewardId : AnimalOf(rewardId);
        if (!AnimalManager.Instance.IsAnimalLocked(animal, true)) return true;
        ZooManager.Instance.AddDatabaseAnimal(animal);
        Report.Event(ReceiveAnimalConstants.EVENT_RECEIVE_ANIMALS, (ReceiveAnimalConstants.RECEIVE_ANIMALS_GET, animal));
        hasNewAnimalsInUnlockTips.Value = true;
        anyWaiting = null;
        OfferHint();
        return false;
    }

    /// <summary>Who has a place by now moves in. Lists of earlier versions held animals that the player did not have yet.</summary>
    public void CheckUnlockAnimal()
    {
        anyWaiting = null;
        if (hasNewAnimalsInUnlockTips.Value) OfferHint();
        string[] waited = [.. _UnlockAnimalData.Value.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(AnimalOf)];
        string[] still = [.. waited.Where(static animal => AnimalManager.Instance.IsAnimalLocked(animal, true))];
        foreach (string animal in waited.Except(still)) UnlockAnimal(animal);
        string waiting = string.Concat(still.Union(UnlockAnimalTipsControl.Waiting().Select(static skin => skin.id)).Select(static animal => animal + ","));
        if (waiting == _UnlockAnimalData.Value) return;
        _UnlockAnimalData.Value = waiting;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>It is welcomed as if it had been caught today.</summary>
    public bool UnlockAnimal(string animal)
    {
        if (AnimalManager.Instance.GetAnimalVariant(animal) is not { } variant) return false;
        ZooManager.Instance.AddAnimalByAnimalId(animal);
        var newcomers = AnimalCaptureController.Instance.recentlyCapturedAnimals;
        if (!newcomers.Contains(variant)) newcomers.Add(variant);
        Report.Event(ReceiveAnimalConstants.EVENT_RECEIVE_ANIMALS, (ReceiveAnimalConstants.EVENT_RECEIVE_ANIMALS, animal));
        return true;
    }

    /// <summary>Something new stands in the list of waiting animals.</summary>
    public bool CheckUnlockAnimalTipsNotice() => hasNewAnimalsInUnlockTips.Value;

    readonly GameWindow unlockAnimalTipsControl = new("UnlockAnimalTips/UnlockAnimalTips");

    /// <summary>Who opened it may wait until the player has closed it.</summary>
    public GameObject? ShowUnlockAnimalTips()
    {
        unlockAnimalTipsControl.Open<UnlockAnimalTipsControl>()?.RefreshView();
        hasNewAnimalsInUnlockTips.Value = false;
        return unlockAnimalTipsControl.Screen;
    }

    public void HideUnlockAnimalTips() => unlockAnimalTipsControl.Close();
}
