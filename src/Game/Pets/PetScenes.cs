/*
 * Puts the pet pages on show as scenes, and GrowingUp draws one sheet of the pets at five stages.
 * Every other scene hands Page an action that opens what it wants to show. Page loads a small zoo,
 * sets the shared state of EvolutionManager and only then runs the action, so an action may
 * overrule those values. Raise and Ready bring a pet's data to the wanted point before the page
 * opens.
 */
namespace Trovano;

/// <summary>Every pet in every stage, and the pages of the pets.</summary>
sealed class PetScenes : GameScenes
{
    const int Stages = 5;

    static EvolutionManager Pets => EvolutionManager.Instance;
    static string[] Names => [.. EvolutionDataController.freeAnimals];
    /// <summary>
    /// Starts at level 1, so the egg, which is level 0, gets no scene of its own in AtEachAge.
    /// </summary>
    static string[] Ages => [.. Names.SelectMany(static pet => Enumerable.Range(1, PetAge.Oldest).Select(level => PetAge.At(pet, level)))];

    [Scene] void GrowingUp()
    {
        var sheet = Kit.Panel("Sheet", Look.Plain).Tinted(Colour.Hex("bfe8f4")).Everywhere();
        var root = Kit.Box("Pets").Fill().With(sheet);
        string[] names = Names;
        for (int row = 0; row < names.Length; row++)
            for (int level = 0; level < Stages; level++)
            {
                // These copies are for the lambda below: a for variable is shared by all turns, so
                // a builder that runs after the loop would find level at 5.
                string pet = names[row];
                int age = level;
                // Each level stands 174 further right, so level 2 starts at 342. The rows share
                // 1260: with six names each is 210 high.
                root.With(Film.Of($"{pet}{level}", 200, () => new GameObject("pet").With(PetAge.Build(pet, age)),
                    static f => (f.Metres, f.TurnedDegrees, f.Pixels) = (5.6f, 212, 300))
                    .At(Anchor.TopLeft, -6 + level * 174, -10 - row * 1260f / names.Length));
            }
        Show(root);
        Size = (900, 1280);
    }

    [Scene] void Egg() => Page(() => Pets.ui.ShowMenuUI());
    /// <summary>
    /// Negative seconds make a scene shorter than ten: 6.6 here and 7.6 in Hatching, so the same
    /// action is shown up to two different moments.
    /// </summary>
    [Scene] void Cracking() => Page(Ready, -3.4f);
    [Scene] void Hatching() => Page(Ready, -2.4f);
    [Scene] void Hatched() => Page(() => { Raise(Names[1], 1, 1, 900); Pets.ui.ShowMenuUI(); });
    [Scene] void Grown() => Page(() => { Raise(Names[1], 3, 1, 9000); Pets.ui.ShowMenuUI(); });
    [Scene(ForEach = nameof(Ages))]
    void AtEachAge(string pet) => Page(() =>
    {
        string name = NamedSkins.Find(pet)!.Name;
        Raise(name, PetAge.Of(pet)!.Value, 1, 9000);
        Pets.CurrentAnimalId = name;
        Pets.ui.ShowMenuUI();
    });

    /// <summary>
    /// The day's metres are set last, so they are 61,300 whatever Raise has counted.
    /// </summary>
    [Scene] void LongDay() => Page(() => { Raise(Names[1], 3, 1, 9000); Pets.data.BuyLimit(); Pets.data.DailyMissionValue = 61_300; Pets.ui.ShowMenuUI(); });
    [Scene] void Card() => Page(() => { Raise(Names[1], 2, 3, 15000); Pets.ui.ShowInfoUI(Variant(Names[1])); });
    [Scene] void Meals() => Page(() => { Pets.Diamond = 64; Pets.ui.ShowFeedUI(Names[1]); });
    [Scene] void Limit() => Page(static () => Pets.ui.ShowLimitUI());
    [Scene] void Diamonds() => Page(static () => Pets.ui.ShowBuyUI());
    [Scene] void NewEgg() => Page(() => Pets.ui.ShowRewardUI(Names[2]));
    [Scene] void About() => Page(static () => Pets.ui.ShowDescUI());
    [Scene] void InItsPen() => Page(() => { Raise(Names[1], 3, 1, 9000); Pets.DelayShowEnclouse(0, Names[1], true); }, 3);

    static AnimalVariantMeta Variant(string pet) => AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)!.GetVariant(pet)!;

    /// <summary>A pet that has just reached its next stage.</summary>
    static void Ready()
    {
        // Exactly the metres of the next star are set, because Evolve keeps to the limits here. It
        // waits half a second, so that the open page can react.
        var pet = Pets.data.GetAnimalEvolutionData(Names[1])!;
        pet.UpdateMission(pet.GetNextStarTarget());
        Pets.ui.ShowMenuUI()!.Later(0.5f, () => pet.Evolve(ignoreLimit: false));
    }

    /// <summary>
    /// Only raises: a pet already at or above the level or star keeps it. The values must be within
    /// the pet's reach, or the loops don't end.
    /// </summary>
    static void Raise(string id, int level, int star, int metres)
    {
        var pet = Pets.data.GetAnimalEvolutionData(id)!;
        while (pet.Level < level) pet.Evolve(ignoreLimit: true);
        while (pet.Star < star) pet.Upgrade(ignoreLimit: true);
        pet.UpdateMission(metres);
    }

    void Page(Action open, float seconds = 1.6f)
    {
        OpenSmallZoo();
        OnBoard(
            (2, static () =>
            {
                BadgeManager.Instance.Debug_SkipTutorial();
                foreach (string pet in Names) ZooManager.Instance.AddDatabaseAnimal(pet);
                (Pets.CurrentAnimalId, Pets.Diamond) = (Names[1], 120);
            }),
            (0.2f, open));
        Seconds = 10 + seconds;
    }
}
