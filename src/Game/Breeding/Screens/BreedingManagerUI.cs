namespace Trovano;

/// <summary>The two great moments of breeding: a partner is found, and a baby is there.</summary>
public sealed class BreedingManagerUI : Singleton<BreedingManagerUI>
{
    const float SoundSeconds = 0.01f, BeforeBirth = 0.5f, BabyComesWithin = 8;

    readonly GameWindow endGameBreedingUI = new(nameof(EndGameBreedUI)), breedingCompleteRoot = new(nameof(BirthScreen));
    bool isWelcomed;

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

    /// <summary>One card after another. The last baby is led home.</summary>
    public Steps BreedingCompleteUISequence(IReadOnlyList<AnimalVariantMetaBase> babies)
    {
        if (Ship is not { } ship) yield break;
        foreach (var baby in babies)
        {
            yield return RealSeconds(BeforeBirth);
            // Whoever has left meanwhile is shown the others when he is back.
            if (Ship != ship || breedingCompleteRoot.Open<BirthScreen>() is not { } card) yield break;
            AudioGlobal.SwitchToPaused(SoundSeconds);
            UIController.Instance.HideZooUI();
            BreedingManager.Instance.breedingData.successfulBreedList.Meet(baby);
            isWelcomed = false;
            card.Present(baby);
            while (!isWelcomed && card is { Alive: true, IsClosing: false }) yield return NextFrame;
            AudioGlobal.SwitchToUnpaused(SoundSeconds);
        }
        BreedingManager.ClearPen();
        breedingCompleteRoot.Screen?.Get<BirthScreen>()?.Leave();
        if (Ship != ship) yield break;
        UIController.Instance.ShowZooUI();
        ship.currentState = ZooAirshipState.INTERACTABLE;
        if (babies[^1] is { baseAnimalMeta: { } species } last && ship.GetEnclosureForAnimalMeta(species) is { } pen) Run(LeadHome(ship, pen, last));
        UIPopupManager.Instance.ContinuePopupExecute();
    }

    public void UIResponse_BreedingCompleteContinue() => isWelcomed = true;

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
