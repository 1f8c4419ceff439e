namespace Trovano;

// Every animal has a name of its own. What is saved is a key, which each language turns into a name.
public sealed partial class ZooManager
{
    readonly Dictionary<string, CloudString> animalNameDatabase = [];

    public void CheckAndCreateAnimalName(string id) => NameKey(id);

    CloudString NameKey(string id)
    {
        if (!animalNameDatabase.TryGetValue(id, out var key))
            animalNameDatabase[id] = key = new(id + "Name", PersistenceType.Latest);
        return key;
    }

    /// <summary>The key of a name that no other animal of the zoo has.</summary>
    public string NewNameKey(string gender)
    {
        const int tries = 40;
        var names = AnimalCaptureController.Instance.nameGen;
        HashSet<string> taken = [.. AnimalManager.Instance.GetAnimalsMeta().SelectMany(static species => species.animalVariantsMeta)
            .Where(animal => Owned(animal.id) > 0).Select(animal => GetAnimalName(animal.id))];
        string key = names.GenerateName(gender);
        for (int i = 0; i < tries && taken.Contains(names.GetLocalName(key)); i++) key = names.GenerateName(gender);
        return key;
    }

    public void AddNameToDatabase(string id, string nameKey) => NameKey(id).Value = nameKey;

    public void RenameAnimal(AnimalVariantMetaBase? animal, string? nameKey)
    {
        if (animal is not null && nameKey is not null) AddNameToDatabase(animal.id, nameKey);
    }

    public void RenameAnimal(Animal animal, string? nameKey) => RenameAnimal(animal.animalVariantMeta, nameKey);

    public bool HasAnimalName(string id) => NameKey(id).Value != "";
    public string GetAnimalName(string id) => AnimalCaptureController.Instance.nameGen.GetLocalName(NameKey(id).Value);
    public string GetAnimalGenderString(string id) => NameKey(id).Value is { Length: > 0 } key ? key[..1] : "";
}
