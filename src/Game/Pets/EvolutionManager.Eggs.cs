namespace Trovano;

// Where pets come from: the first egg waits when the player comes home, the next one when this pet has grown up.
public sealed partial class EvolutionManager
{
    Routine? nextEgg;

    public void OnZooTransition()
    {
        if (!TutorialController.Instance.IsComplete || !BadgeManager.Instance.IsTutorialComplete) return;
        if (IsOpenEvoSystem()) CheckFreeAnimal();
        else if (FirstOwned() is { } pet)
        {
            CurrentAnimalId = pet.id;
            Init();
        }
        else Bring(Welcome());
    }

    /// <summary>Whoever rides again before he has looked at his catch comes home twice to the same egg.</summary>
    void Bring(Steps egg)
    {
        if (nextEgg is not { Done: false }) nextEgg = Run(egg);
    }

    static AnimalVariantMeta? FirstOwned() => AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)?.animalVariantsMeta.Find(static pet => ZooManager.Instance.HasAnimal(pet));

    Steps Welcome()
    {
        yield return All(WaitForOthers());
        UIController.Instance.ShowZooUI();
        GiveEgg();
        Init();
    }

    /// <summary>What was won in the run comes first, then whatever greets the player, what he looks at, and visitors who pay.</summary>
    static Steps WaitForOthers()
    {
        while (IsBusy()) yield return Waits.NextFrame;
    }

    static bool IsBusy()
    {
        var captures = AnimalCaptureController.Instance;
        return !ZooAirshipManager.Instance.IsAtRest || captures.HasRecentlyCapturedAnimals() || captures.recentlyCapturedPopupRoot is { Shown: true }
            || UIController.Instance.hatRewardRoot.Live is { Shown: true } || UIPopupManager.Instance.IsGreeting
            || ZooAirshipManager.Instance.IsWelcoming || UIBackController.Here is { HasWindow: true };
    }

    void GiveEgg()
    {
        if (data.SendFreeAnimal() is { Length: > 0 } egg) ui.ShowRewardUI(egg);
        Cloud.Provider.Storage.Save();
    }

    /// <summary>One that was won or bought. It has no place in the pen before it hatches.</summary>
    public void ShowEgg(string pet)
    {
        if (!IsOpenEvoSystem())
        {
            CurrentAnimalId = pet;
            Init();
        }
        ui.ShowRewardUI(pet);
    }

    /// <summary>One of them after the other: as long as a pet is growing up, no further one comes.</summary>
    public void CheckFreeAnimal()
    {
        if (!EvolutionDataController.freeAnimals.Any(IsGrowing) && !EvolutionDataController.freeAnimals.All(ZooManager.Instance.HasAnimalById)) Bring(GiveNextEgg());
    }

    bool IsGrowing(string id) => ZooManager.Instance.HasAnimalById(id) && data.GetAnimalEvolutionData(id) is { IsMaxLevel: false };

    Steps GiveNextEgg()
    {
        yield return All(WaitForOthers());
        GiveEgg();
    }
}
