/*
 * Stages moments of breeding without playing through a ride or waiting for a birth. Most scenes go
 * through Zoo, which opens the ship and, on arrival, grants money and runs the scene's own action.
 * AfterARide and Birth build on it: the first puts a caught partner in place and starts the
 * question after a ride, the second starts the birth screens directly. InTheSea opens the ocean
 * ship itself.
 */
namespace Trovano;

/// <summary>Breeding from the match of two animals to the baby that comes along on a ride.</summary>
sealed class BreedingScenes : GameScenes
{
    static BreedingManager Breeding => BreedingManager.Instance;
    static AnimalVariantMeta Skin(string id) => AnimalManager.Instance.GetAnimalVariant(id)!;

    [Scene] void Match() => AfterARide();
    [Scene] void MatchGerman() => AfterARide("de");
    [Scene] void MatchArabic() => AfterARide("ar");
    [Scene] void PenFull() => AfterARide(isFull: true);
    [Scene] void PenFullGerman() => AfterARide("de", isFull: true);
    [Scene] void PenFullArabic() => AfterARide("ar", isFull: true);

    /// <summary>Both nests in use. A membership adds the second one.</summary>
    [Scene] void TwoNests() => Zoo("en", 14, static () =>
    {
        SubscribeManager.Instance.UnlockSubscribeById("iap_subscribe_weeklycard");
        foreach (string pair in (string[])["zebra1", "ostrich1"]) Breeding.breedingData.Breeding(Skin(pair));
        ZooAirshipManager.Instance.GetAirship()!.SelectEnclosure(ZooAirshipManager.Instance.GetAirship()!.breedingEnclosure);
    });

    [Scene] void BothFull() => Zoo("en", 10, static () =>
    {
        // Comes before the pairs, because the second nest has to be there when ostrich1 moves in.
        SubscribeManager.Instance.UnlockSubscribeById("iap_subscribe_weeklycard");
        foreach (string pair in (string[])["buffalo1", "ostrich1"]) Breeding.breedingData.Breeding(Skin(pair));
        Ask();
        Scene.First<EndGameBreedUI>()!.buttonBreedFull!.Get<Button>()!.Click.Invoke();
    });

    /// <summary>
    /// The heart beats for only 2 × 0.5 s after a wait of 0.5 s, so a change to those constants
    /// shifts the moment that 9.4 falls on.
    /// </summary>
    [Scene] void Heartbeat() => Birth("en", seconds: 9.4f);
    [Scene] void Born() => Birth("en");
    [Scene] void BornGerman() => Birth("de", "elephant0");
    [Scene] void BornArabic() => Birth("ar", "ostrich1");
    /// <summary>
    /// The close comes 5 s after the start. The baby is out after about 1.5 s, so BirthScreen no
    /// longer ignores it.
    /// </summary>
    [Scene] void AtHome() => Birth("en", seconds: 26, then: static () => Scene.First<BirthScreen>()!.Close());
    [Scene] void LargeOneAtHome() => Birth("en", "elephant0", seconds: 26, then: static () => Scene.First<BirthScreen>()!.Close());

    [Scene] void Pen() => Zoo("en", 16, static () =>
    {
        Breeding.breedingData.Breeding(Skin("zebra1"));
        ZooAirshipManager.Instance.GetAirship()!.SelectEnclosure(ZooAirshipManager.Instance.GetAirship()!.breedingEnclosure);
    });

    /// <summary>The ocean ship has nests of its own.</summary>
    [Scene] void InTheSea()
    {
        OpenZoo(ZooAirshipType.OCEAN, 12, [6], 2);
        // The nests are chosen by the last airship loaded, so the pair may only be added on board;
        // earlier, clownfish1 could land in the nests of another ship.
        OnBoard(ZooAirshipType.OCEAN,
            (1, static () => Breeding.breedingData.Breeding(Skin("clownfish1"))),
            (0.5f, static () => ZooAirshipManager.Instance.GetAirship()!.SelectEnclosure(ZooAirshipManager.Instance.GetAirship()!.breedingEnclosure)));
        Seconds = 34;
    }

    void AfterARide(string? language = null, bool isFull = false) => Zoo(language, 10, () =>
    {
        if (isFull) Breeding.breedingData.Breeding(Skin("ostrich1"));
        Ask();
        // Pressed right after Ask, so the sequence has to open its screen before its first wait;
        // otherwise there is no button to press.
        if (isFull) Scene.First<EndGameBreedUI>()!.buttonBreedFull!.Get<Button>()!.Click.Invoke();
    });

    static void Ask()
    {
        // Stands for the catch of a ride. It has to be set after arrival, since OnZooTransition
        // clears it.
        Breeding.breedingData.capturedBreedVariant = Skin("zebra1");
        Breeding.Run(Breeding.EndGameBreedSequence());
    }

    void Birth(string language, string baby = "zebra1", float seconds = 12, Action? then = null) => Zoo(language, seconds, () =>
    {
        // Set by hand, because no nest has run here that could have produced the baby.
        Skin(baby).hasBeenBred.Value = true;
        BreedingManagerUI.Instance.Run(BreedingManagerUI.Instance.BreedingCompleteUISequence([Skin(baby)]));
        if (then is not null) BreedingManagerUI.Instance.Later(5, then);
    });

    void Zoo(string? language, float seconds, Action then)
    {
        Language = language;
        OpenZoo(4);
        OnArrival(() =>
        {
            // Earned before the action, so that screens which it opens find the money there.
            EconomyManager.Instance.EarnMoney(48_250, "practice", "");
            then();
        });
        Seconds = seconds;
    }
}
