namespace Trovano;

/// <summary>The screens for the two great moments of breeding: a partner was found, and a baby was born.</summary>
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

    /// <summary>Shows one baby after another. The last one is then led to its pen.</summary>
    public Steps BreedingCompleteUISequence(IReadOnlyList<AnimalVariantMetaBase> babies)
    {
        if (Ship is not { } ship) yield break;
        foreach (var baby in babies)
        {
            yield return RealSeconds(BeforeBirth);
            // If the player has left the ship, he sees the other babies when he is back.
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

    /// <summary>Brings the baby to its parents and shows it there, unless the player has gone elsewhere.</summary>
    static Steps LeadHome(ZooAirshipBase ship, ZooEnclosureSection pen, AnimalVariantMetaBase variant)
    {
        pen.Object.On = true;
        pen.Run(pen.SpawnDelayed(variant, spawnPointIdx: 0, delay: 0, checkForDuplicates: true));
        ship.SelectEnclosure(pen);
        double end = Time.Now + BabyComesWithin;
        while (pen.GetBabyAnimalFromList(variant) is null && Time.Now < end) yield return Waits.NextFrame;
        if (ship.Alive && ship.selectedEnclosure == pen && !ship.selectedAdultAnimal.Alive && pen.GetBabyAnimalFromList(variant) is { } baby)
            ship.SelectBabyAnimal(baby);
    }
}
