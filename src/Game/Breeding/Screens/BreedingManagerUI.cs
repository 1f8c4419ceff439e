namespace Trovano;

/// <summary>The two great moments of breeding: a partner is found, and a baby is there.</summary>
public sealed class BreedingManagerUI : Singleton<BreedingManagerUI>
{
    const float SoundSeconds = 0.01f, BeforeBirth = 0.5f, BabyComesWithin = 8;

    readonly GameWindow endGameBreedingUI = new(nameof(EndGameBreedUI)), breedingCompleteRoot = new(nameof(BirthScreen));
    readonly Queue<AnimalVariantMetaBase> currentBreedQueue = [];
    AnimalVariantMetaBase? currentBreedingVariantMeta;

    static ZooAirshipBase? Ship => ZooAirshipManager.Instance.GetAirship();

    public void ShowEndGameBreedingUI()
    {
        AudioGlobal.SwitchToPaused(SoundSeconds);
        endGameBreedingUI.Open<EndGameBreedUI>()?.Show();
    }

    public void HideEndGameBreedingUI()
    {
        AudioGlobal.SwitchToUnpaused(SoundSeconds);
        endGameBreedingUI.Close();
    }

    public void BreedingCompleteUISequence(IEnumerable<AnimalVariantMetaBase> babies)
    {
        foreach (var baby in babies) currentBreedQueue.Enqueue(baby);
        Run(RevealNext());
    }

    Steps RevealNext()
    {
        if (!currentBreedQueue.TryDequeue(out var variant)) yield break;
        currentBreedingVariantMeta = variant;
        yield return RealSeconds(BeforeBirth);
        while (Ship is { currentState: ZooAirshipState.CRUISE }) yield return NextFrame;
        if (Ship is null) yield break;
        AudioGlobal.SwitchToPaused(SoundSeconds);
        UIController.Instance.HideZooUI();
        breedingCompleteRoot.Open<BirthScreen>()?.Present(variant);
    }

    public void UIResponse_BreedingCompleteContinue()
    {
        AudioGlobal.SwitchToUnpaused(SoundSeconds);
        if (currentBreedQueue.Count > 0)
        {
            Run(RevealNext());
            return;
        }
        BreedingManager.ClearPen();
        breedingCompleteRoot.Screen?.Get<BirthScreen>()?.Leave();
        if (Ship is not { } ship) return;
        UIController.Instance.ShowZooUI();
        ship.currentState = ZooAirshipState.INTERACTABLE;
        if (currentBreedingVariantMeta is { baseAnimalMeta: { } species } baby && ship.GetEnclosureForAnimalMeta(species) is { } pen) Run(LeadHome(ship, pen, baby));
        UIPopupManager.Instance.ContinuePopupExecute();
    }

    /// <summary>To its parents. The player sees it there as soon as it has come, unless he has gone elsewhere.</summary>
    static Steps LeadHome(ZooAirshipBase ship, ZooEnclosureSection pen, AnimalVariantMetaBase variant)
    {
        pen.Object.On = true;
        pen.Run(pen.SpawnDelayed(variant, spawnPointIdx: 0, delay: 0, checkForDuplicates: true));
        ship.SelectEnclosure(pen);
        double end = Time.Now + BabyComesWithin;
        while (pen.GetBabyAnimalFromList(variant) is null && Time.Now < end) yield return Waits.NextFrame;
        if (ship.Alive && ship.selectedEnclosure == pen && !ship.selectedAdultAnimal.Alive && pen.GetBabyAnimalFromList(variant) is { } baby) ship.SelectBabyAnimal(baby);
    }
}
