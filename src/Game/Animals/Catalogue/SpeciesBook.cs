namespace Trovano;

/// <summary>
/// Puts the catalogue of animals together. What is usual in a world stands in content/Ostrix/Species.json. Where a species lives, and what
/// is different about it and its skins, stands in the species' own file.
/// </summary>
static class SpeciesBook
{
    sealed record Book(
        [Filled] WorldSpecies[] Worlds, [Filled] SkinPlace[] Skins, [Filled, Between(0, 24)] float[] Nests,
        [Filled] UpgradeValueModifier[] Babies, [Filled] UpgradeValueModifier[] Companions,
        [Filled] UpgradeValueModifier[] Upgrades, UpgradeValueModifier InsteadOfASkin, [Filled, Between(0.01, 1000)] float[] LevelPrices);

    /// <param name="Pen">Price of the pen for a species of the first rank, in coins.</param>
    /// <param name="PenGrowth">How many times more expensive the pen of each next rank is.</param>
    /// <param name="Income">Coins that a visitor pays for a skin of the first rank. Each next rank pays one more.</param>
    /// <param name="Baby">What the first baby of each species improves in the whole game. Null if this world has no special gift.</param>
    sealed record WorldSpecies(
        Area Area, ZooAirshipType Airship, [Large(1)] int Pen = 100, [Between(1, 3)] float PenGrowth = 1,
        [Large(1)] int Income = 1, UpgradeValueModifier? Baby = null)
    {
        /// <summary>
        /// Upgrades that the species of this world learn, and that their babies bring, instead of a usual one; by the key of the usual one.
        /// </summary>
        public Dictionary<string, UpgradeValueModifier> Instead { get; init; } = [];

        public UpgradeValueModifier InsteadOf(UpgradeValueModifier usual) => Instead.GetValueOrDefault(usual.key.ToString(), usual);
    }

    static WorldSpecies Nowhere => new(Area.None, ZooAirshipType.REGULAR);

    /// <summary>The species of worlds that <see cref="ReadAhead"/> has prepared.</summary>
    static readonly PerGame<Dictionary<Area, AnimalMeta[]>> ready = new(static () => []);

    public static int PenLevels => Content.Read<Book>("Ostrix/Species").LevelPrices.Length;

    public static IEnumerable<Area> WorldsOf(ZooAirshipType airship) =>
        Content.Read<Book>("Ostrix/Species").Worlds.Where(world => world.Airship == airship).Select(static world => world.Area);

    /// <summary>Prepares the species while the game is loaded, one world in each frame.</summary>
    public static Steps ReadAhead()
    {
        var book = Content.Read<Book>("Ostrix/Species");
        foreach (var world in (WorldSpecies[])[.. book.Worlds, Nowhere])
        {
            ready.Value[world.Area] = SpeciesOf(world, book);
            yield return Waits.NextFrame;
        }
    }

    public static (WorldAnimalMeta[] Worlds, AnimalMeta[] Standalone) Read()
    {
        var book = Content.Read<Book>("Ostrix/Species");
        var worlds = book.Worlds.Select(world => new WorldAnimalMeta { area = world.Area, airshipType = world.Airship, animalsMeta = Take(world, book) });
        return ([.. worlds], [.. Take(Nowhere, book), .. GenusName.Groups.Select(Group)]);
    }

    /// <summary>
    /// What a young animal can do while it comes along on a ride. Each skin of a species has another ability, and the natural one may have
    /// a special one.
    /// </summary>
    public static UpgradeValueModifier[] SkillsOfBaby(string skin)
    {
        var book = Content.Read<Book>("Ostrix/Species");
        string species = AnimalTemplates.SpeciesOf(skin)!;
        var file = AnimalLook.Shape(species);
        int place = Math.Max(Array.IndexOf(AnimalLook.Skins(species), skin), 0);
        if (place == 0 && file.Companion is { } own) return [own];
        var usual = book.Companions[(species.Sum(static letter => letter) + place) % book.Companions.Length];
        return [book.Worlds.FirstOrDefault(world => world.Area == file.Home.World)?.InsteadOf(usual) ?? usual];
    }

    // Each game needs its own objects, because they hold saved values.
    static AnimalMeta[] Take(WorldSpecies world, Book book) => ready.Value.Remove(world.Area, out var species) ? species : SpeciesOf(world, book);

    static AnimalMeta[] SpeciesOf(WorldSpecies world, Book book) => [.. SpeciesFiles.In(world.Area).Select((one, place) =>
    {
        var species = Usual(one.Genus, world, SpeciesFiles.RankOf(one.Home));
        var file = SpeciesFiles.Of(one.Genus)!;
        species.zooSlot = place;
        species.upgradeModifiers.AddRange(book.Upgrades.Select(usual => AnimalUpgradeModifier.Of(world.InsteadOf(usual))));
        file.Zoo?.Fill(species);
        AddTexts(one.Genus, file);
        AddSkins(species, file, book, world.Baby);
        species.bossVariantMeta.AddRange(BossBook.SkinsOf(one.Genus));
        PromiseOnlySkinsThatExist(species, book.InsteadOfASkin);
        SetPrices(species, book.LevelPrices);
        return species;
    })];

    /// <summary>A group contains animals of any species, which can only be won or bought.</summary>
    static AnimalMeta Group(GenusName group)
    {
        var animals = Usual(group, Nowhere, rank: 1);
        foreach (var place in NamedSkins.Of(group))
        {
            var worn = AnimalLook.FindSkin(place.Species, place.Name)!;
            var variant = new AnimalVariantMeta
            {
                id = place.Name, genusOverride = GenusName.Parse(place.Species),
                animalVariantRarity = AnimalVariantRarity.LEGENDARY, spawnChance = 0, cantBeBreed = true,
            };
            worn.Collect?.Fill(variant);
            animals.animalVariantsMeta.Add(variant);
            foreach (var (language, texts) in worn.Texts) texts.Add(language, place.Name);
        }
        return animals;
    }

    static AnimalMeta Usual(GenusName genus, WorldSpecies world, int rank) => new()
    {
        genusName = genus,
        enclosureCost = Price(world.Pen * MathF.Pow(world.PenGrowth, rank - 1)),
        incomePerSkin = world.Income + rank - 1,
    };

    static void AddTexts(GenusName genus, Species file)
    {
        SpeciesTexts.CalledAs(genus).AddNames(Languages.First, genus);
        foreach (var (language, texts) in file.Texts)
        {
            if (!Content.Inherits(file, texts)) texts.AddNames(language, genus);
            texts.AddUpgrades(language, genus);
        }
    }

    static void AddSkins(AnimalMeta species, Species file, Book book, UpgradeValueModifier? firstGift)
    {
        string name = species.genusName.Name;
        foreach (string skin in AnimalLook.Skins(name))
        {
            int place = Math.Min(species.animalVariantsMeta.Count, book.Skins.Length - 1);
            var gift = place == 0 && firstGift is not null ? firstGift : book.Babies[place % book.Babies.Length];
            var variant = new AnimalVariantMeta
            {
                id = skin, babyPassiveUpgradeModifiers = [gift], breedingTime = book.Nests[Math.Min(place, book.Nests.Length - 1)]
            };
            book.Skins[place].Give(variant);
            // A species that only comes with festivals has no pen, so it could never learn to show its rare skins.
            if (file.Home.World == Area.None) variant.upgradeLevelRequired = 0;
            // Guided progress opens all rare skins of a species together.
            variant.npsUpgradeLevelRequired = Math.Min(place, 1);
            var worn = AnimalLook.FindSkin(name, skin);
            (worn is null ? file.Collect : worn.Collect)?.Fill(variant);
            species.animalVariantsMeta.Add(variant);
            if (worn is not null) AddTexts(species, skin, worn);
        }
    }

    /// <summary>Until it gets a name, the animal of the file zebra6 is called "Zebra 6".</summary>
    static void AddTexts(AnimalMeta species, string skin, AnimalSkin worn)
    {
        string number = skin[species.genusName.Name.Length..];
        new SkinTexts($"{Texts.Get(species.LocalizationTermName, Languages.First)} {number}").Add(Languages.First, skin);
        foreach (var (language, texts) in worn.Texts) texts.Add(language, skin);
    }

    static void PromiseOnlySkinsThatExist(AnimalMeta species, UpgradeValueModifier instead)
    {
        float toShow = species.animalVariantsMeta.Max(static skin => skin.upgradeLevelRequired);
        var levels = species.upgradeModifiers;
        for (int i = 0; i < levels.Count; i++)
        {
            if (levels[i].key != UpgradeKeys.additionalRareSkins) continue;
            if (toShow > 0) toShow -= levels[i].value;
            else levels[i] = AnimalUpgradeModifier.Of(instead);
        }
    }

    static void SetPrices(AnimalMeta species, float[] levels)
    {
        for (int i = 0; i < species.upgradeModifiers.Count; i++)
            if (species.upgradeModifiers[i] is { cost: 0 } upgrade) upgrade.cost = Price(species.enclosureCost * levels[Math.Min(i, levels.Length - 1)]);
    }

    /// <summary>Rounds a price to two digits, or to 5 coins.</summary>
    static int Price(float coins)
    {
        float step = MathF.Max(MathF.Pow(10, MathF.Floor(MathF.Log10(MathF.Max(coins, 1))) - 1), 5);
        return (int)(MathF.Round(coins / step) * step);
    }

    [ContentCheck("Ostrix/Species.json")]
    static void Check(string path)
    {
        var book = Content.Read<Book>(path);
        EveryWorld.Require(book, book.Worlds, static world => world.Area);
        string[] usual = [.. book.Upgrades.Concat(book.Companions).Select(static upgrade => upgrade.key.ToString())];
        foreach (var world in book.Worlds)
            foreach (string replaced in world.Instead.Keys) Content.Require("upgrade", replaced, usual, world.Instead);
    }
}
