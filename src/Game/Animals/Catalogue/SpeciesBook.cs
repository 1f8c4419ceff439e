namespace Trovano;

/// <summary>
/// Puts the catalogue together. Which world a species lives in, and what is usual there, stands in content/Ostrix/Species.json;
/// whatever is different about it, and about each of its skins, in its own file beside its shape.
/// </summary>
static class SpeciesBook
{
    sealed record Book(WorldSpecies[] Worlds, GenusName[] Standalone, SkinPlace[] Skins, UpgradeValueModifier[] Babies, string[] Upgrades, float[] LevelPrices);

    /// <param name="Pen">Coins for the pen of its first species.</param>
    /// <param name="PenGrowth">How many times as much each next one costs.</param>
    /// <param name="Income">Coins that a visitor pays for a skin of the first species; each next one is worth a coin more.</param>
    sealed record WorldSpecies(Area Area, ZooAirshipType Airship, GenusName[] Animals, int Pen = 100, float PenGrowth = 1, int Income = 1);

    public static (WorldAnimalMeta[] Worlds, AnimalMeta[] Standalone) Read()
    {
        var shaped = AnimalLook.All.ToHashSet();
        var book = Content.Read<Book>("Ostrix/Species");
        AnimalMeta Meta(GenusName genus, WorldSpecies home, int place)
        {
            var species = Usual(genus, home, place);
            if (shaped.Contains(genus.ToString())) Tell(species, book);
            SetPrices(species, book.LevelPrices);
            return species;
        }
        var nowhere = new WorldSpecies(Area.None, ZooAirshipType.REGULAR, book.Standalone);
        return ([.. book.Worlds.Select(w => new WorldAnimalMeta { area = w.Area, airshipType = w.Airship, animalsMeta = All(w) })], All(nowhere));

        AnimalMeta[] All(WorldSpecies home) => [.. home.Animals.Select((genus, place) => Meta(genus, home, place))];
    }

    static AnimalMeta Usual(GenusName genus, WorldSpecies home, int place) => new()
    {
        genusName = genus,
        zooSlot = place,
        enclosureCost = Price(home.Pen * MathF.Pow(home.PenGrowth, place)),
        incomePerSkin = home.Income + place,
    };

    static void Tell(AnimalMeta species, Book book)
    {
        string name = species.genusName.ToString();
        var file = AnimalLook.Shape(name);
        species.upgradeModifiers.AddRange(book.Upgrades.Select(AnimalUpgradeModifier.Parse));
        file.Zoo?.Fill(species);
        // A toucan is built like a vulture, but is not called one in a language that has no word for it yet.
        foreach (var (language, texts) in file.Texts)
            if (!Content.Inherits(file, texts)) texts.Add(language, name);
        foreach (string skin in AnimalLook.Skins(name))
        {
            int place = Math.Min(species.animalVariantsMeta.Count, book.Skins.Length - 1);
            var variant = new AnimalVariantMeta { id = skin, babyPassiveUpgradeModifiers = [book.Babies[place % book.Babies.Length]] };
            book.Skins[place].Give(variant);
            var worn = AnimalLook.Wear(name, skin);
            (worn is null ? file.Collect : worn.Collect)?.Fill(variant);
            foreach (var (language, texts) in worn?.Texts ?? []) texts.Add(language, skin);
            species.animalVariantsMeta.Add(variant);
        }
    }

    static void SetPrices(AnimalMeta species, float[] levels)
    {
        for (int i = 0; i < species.upgradeModifiers.Count; i++)
            if (species.upgradeModifiers[i] is { cost: 0 } upgrade) upgrade.cost = Price(species.enclosureCost * levels[Math.Min(i, levels.Length - 1)]);
    }

    /// <summary>Two digits are enough for a price tag.</summary>
    static int Price(float coins)
    {
        float step = MathF.Max(MathF.Pow(10, MathF.Floor(MathF.Log10(MathF.Max(coins, 1))) - 1), 5);
        return (int)(MathF.Round(coins / step) * step);
    }

    [ContentCheck("Animals/*.json")]
    static void CheckSpecies(string path)
    {
        var file = Content.Read<Species>(path);
        file.Zoo?.Fill(new AnimalMeta());
        file.Collect?.Fill(new AnimalVariantMeta());
        foreach (var (language, texts) in file.Texts) texts.Check(language);
    }

    [ContentCheck("Animals/*/*.json")]
    static void CheckSkin(string path)
    {
        var skin = Content.Read<AnimalSkin>(path);
        skin.Collect?.Fill(new AnimalVariantMeta());
        foreach (var (language, texts) in skin.Texts) texts.Check(language);
    }

    [ContentCheck("Ostrix/Species.json")]
    static void Check(string path)
    {
        foreach (string upgrade in Content.Read<Book>(path).Upgrades) AnimalUpgradeModifier.Parse(upgrade);
    }
}
