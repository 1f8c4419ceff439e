namespace Trovano;

/// <summary>From the match of two animals to the baby that comes along.</summary>
sealed class BreedingScenes : Scenes
{
    static BreedingManager Breeding => BreedingManager.Instance;
    static AnimalVariantMeta Skin(string id) => AnimalManager.Instance.GetAnimalVariant(id)!;

    [Scene] void Match() => AfterARide();
    [Scene] void MatchGerman() => AfterARide("de");
    [Scene] void MatchArabic() => AfterARide("ar");
    [Scene] void PenFull() => AfterARide(isFull: true);
    [Scene] void PenFullGerman() => AfterARide("de", isFull: true);
    [Scene] void PenFullArabic() => AfterARide("ar", isFull: true);

    [Scene] void Heartbeat() => Birth("en", seconds: 9.4f);
    [Scene] void Born() => Birth("en");
    [Scene] void BornGerman() => Birth("de", "elephant0");
    [Scene] void BornArabic() => Birth("ar", "ostrich1");
    [Scene] void AtHome() => Birth("en", seconds: 26, then: static () => Scene.First<BirthScreen>()!.Close());

    [Scene] void Pen() => Zoo("en", 16, static () =>
    {
        Breeding.breedingData.Breeding(Skin("zebra1"));
        ZooAirshipManager.Instance.GetAirship()!.SelectEnclosure(ZooAirshipManager.Instance.GetAirship()!.breedingEnclosure);
    });

    void AfterARide(string language = "en", bool isFull = false) => Zoo(language, 10, () =>
    {
        if (isFull) Breeding.breedingData.Breeding(Skin("ostrich1"));
        Breeding.breedingData.capturedBreedVariant = Skin("zebra1");
        Breeding.Run(Breeding.EndGameBreedSequence());
        if (isFull) Scene.First<EndGameBreedUI>()!.buttonBreedFull!.Get<Button>()!.Click.Invoke();
    });

    void Birth(string language, string baby = "zebra1", float seconds = 12, Action? then = null) => Zoo(language, seconds, () =>
    {
        Skin(baby).hasBeenBred.Value = true;
        BreedingManagerUI.Instance.BreedingCompleteUISequence([Skin(baby)]);
        if (then is not null) BreedingManagerUI.Instance.Later(5, then);
    });

    void Zoo(string language, float seconds, Action then)
    {
        Camera.Object.On = false;
        Texts.Language = language;
        ReadyZoo.Open(4);
        Show(new GameObject("visit").And<ZooVisit>(v => v.then = () =>
        {
            EconomyManager.Instance.EarnMoney(48_250, "practice", "");
            then();
        }));
        (Size, Seconds) = ((720, 1280), seconds);
    }
}
