namespace Trovano;

// Animals that were won before there is a place for them. The player owns them, and they move in when their world opens.
public sealed partial class RewardManager
{
    readonly CloudString _UnlockAnimalData = new("RewardManager_UnlockAnimalData", PersistenceType.Latest);
    readonly CloudBool hasNewAnimalsInUnlockTips = new(CloudKeyConstants.HAS_NEWANIMAL_INTIPS, false, PersistenceType.Latest);

    /// <summary>"iap_animal_zebra3" becomes "zebra3".</summary>
    static string AnimalOf(string id) => id.Replace("iap_", "").Replace("animal_", "").Replace("kt_", "");

    bool? anyWaiting;

    /// <summary>The zoo's screen asks for this all the time, so it is only looked up after something has changed.</summary>
    internal bool IsAnyWaiting => anyWaiting ??= UnlockAnimalTipsControl.Waiting().Any();

    internal bool IsWaiting(string animal) => _UnlockAnimalData.Value.Contains(animal, StringComparison.Ordinal);

    /// <summary>
    /// Whether an animal that was given can move in now. If its world is closed, the player owns it from now on, and it moves in when the world opens.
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

    /// <summary>Lets all animals move in that have a place by now. Earlier versions saved a list of animals that the player did not own yet.</summary>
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

    /// <summary>Gives the animal its place, and welcomes it as if it had been caught today.</summary>
    public bool UnlockAnimal(string animal)
    {
        if (AnimalManager.Instance.GetAnimalVariant(animal) is not { } variant) return false;
        ZooManager.Instance.AddAnimalByAnimalId(animal);
        var newcomers = AnimalCaptureController.Instance.recentlyCapturedAnimals;
        if (!newcomers.Contains(variant)) newcomers.Add(variant);
        Report.Event(ReceiveAnimalConstants.EVENT_RECEIVE_ANIMALS, (ReceiveAnimalConstants.EVENT_RECEIVE_ANIMALS, animal));
        return true;
    }

    /// <summary>Whether there are new animals in the list of those that wait.</summary>
    public bool CheckUnlockAnimalTipsNotice() => hasNewAnimalsInUnlockTips.Value;

    readonly GameWindow unlockAnimalTipsControl = new("UnlockAnimalTips/UnlockAnimalTips");

    /// <summary>Returns the window, so that the caller can wait until the player has closed it.</summary>
    public GameObject? ShowUnlockAnimalTips()
    {
        unlockAnimalTipsControl.Open<UnlockAnimalTipsControl>()?.RefreshView();
        hasNewAnimalsInUnlockTips.Value = false;
        return unlockAnimalTipsControl.Screen;
    }

    /// <summary>If one of these presents is an animal without a place, the player sees at once where it is and what it waits for.</summary>
    Steps TellWhoWaits(List<RewardInfo> given)
    {
        if (!given.Exists(static present => present.MovesInLater)) yield break;
        // The map of a world that came with it may just be opening.
        while (!ZooAirshipManager.Instance.CanWelcome)
        {
            if (GM.Instance.gameState is GameState.Game or GameState.Paused) yield break;
            yield return NextFrame;
        }
        var list = ShowUnlockAnimalTips();
        while (list is { Alive: true, Shown: true }) yield return NextFrame;
    }

    public void HideUnlockAnimalTips() => unlockAnimalTipsControl.Close();
}
