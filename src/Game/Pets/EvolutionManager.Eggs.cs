namespace Trovano;

// How the player gets his pets: the first egg comes when he returns to the zoo, and another one when his pet is fully grown.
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

    /// <summary>Begins to give an egg, unless one is already waiting. Otherwise a player who returns twice before he has seen it would get two.</summary>
    void Bring(Steps egg)
    {
        if (nextEgg is not { Done: false }) nextEgg = Run(egg);
    }

    static AnimalVariantMeta? FirstOwned() =>
        AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)?.animalVariantsMeta.Find(static pet => ZooManager.Instance.HasAnimal(pet));

    Steps Welcome()
    {
        yield return All(WaitForOthers());
        UIController.Instance.ShowZooUI();
        GiveEgg();
        Init();
    }

    /// <summary>Waits until everything else was shown: what the player has caught, greetings, open windows, and visitors.</summary>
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

    /// <summary>Shows an egg that was won or bought. It gets its place in the pen only when it hatches.</summary>
    public void ShowEgg(string pet)
    {
        if (!IsOpenEvoSystem())
        {
            CurrentAnimalId = pet;
            Init();
        }
        ui.ShowRewardUI(pet);
    }

    /// <summary>Gives the player the next free egg, unless one of his pets is still growing.</summary>
    public void CheckFreeAnimal()
    {
        if (!EvolutionDataController.freeAnimals.Any(IsGrowing) && !EvolutionDataController.freeAnimals.All(ZooManager.Instance.HasAnimalById))
            Bring(GiveNextEgg());
    }

    bool IsGrowing(string id) => ZooManager.Instance.HasAnimalById(id) && data.GetAnimalEvolutionData(id) is { IsMaxLevel: false };

    Steps GiveNextEgg()
    {
        yield return All(WaitForOthers());
        GiveEgg();
    }
}
