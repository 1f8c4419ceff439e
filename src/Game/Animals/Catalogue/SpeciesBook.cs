namespace Trovano;

/// <summary>
/// Puts the catalogue together. Which world a species lives in stands in content/Ostrix/Species.json; all else about it,
/// and about each of its skins, in its own file beside its shape. A species without a shape has no skins yet.
/// </summary>
static class SpeciesBook
{
    sealed record Book(WorldSpecies[] Worlds, GenusName[] Standalone);

    sealed record WorldSpecies(Area Area, ZooAirshipType Airship, GenusName[] Animals);

    public static (WorldAnimalMeta[] Worlds, AnimalMeta[] Standalone) Read()
    {
        var shaped = AnimalLook.All.ToHashSet();
        AnimalMeta Meta(GenusName genus) => shaped.Contains(genus.ToString()) ? Told(genus) : new() { genusName = genus };
        var book = Content.Read<Book>("Ostrix/Species");
        return (
            [.. book.Worlds.Select(w => new WorldAnimalMeta { area = w.Area, airshipType = w.Airship, animalsMeta = [.. w.Animals.Select(Meta)] })],
            [.. book.Standalone.Select(Meta)]);
    }

    static AnimalMeta Told(GenusName genus)
    {
        string name = genus.ToString();
        var file = AnimalLook.Shape(name);
        var species = new AnimalMeta { genusName = genus };
        file.Zoo?.Fill(species);
        foreach (var (language, texts) in file.Texts) texts.Add(language, name);
        foreach (string skin in AnimalLook.Skins(name))
        {
            var variant = new AnimalVariantMeta { id = skin };
            var worn = AnimalLook.Wear(name, skin);
            (worn is null ? file.Collect : worn.Collect)?.Fill(variant);
            foreach (var (language, texts) in worn?.Texts ?? []) texts.Add(language, skin);
            species.animalVariantsMeta.Add(variant);
        }
        return species;
    }

    [ContentCheck("Ostrix/Species.json")]
    static void Check(string path) => Content.Read<Book>(path);
}
