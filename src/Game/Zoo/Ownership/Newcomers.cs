using System.Collections;

namespace Trovano;

/// <summary>Animals whom the player has not been shown yet, in the order in which they came. Who closes the game before is shown them after the next start.</summary>
public sealed class Newcomers(string key) : IReadOnlyList<AnimalVariantMetaBase>
{
    readonly CloudString saved = new(key, PersistenceType.Latest);
    readonly List<AnimalVariantMetaBase> animals = [];
    string read = "";

    /// <summary>Another device may have brought its own.</summary>
    List<AnimalVariantMetaBase> Animals
    {
        get
        {
            if (saved.Value == read) return animals;
            read = saved.Value;
            animals.Clear();
            foreach (string id in read.Split(',', StringSplitOptions.RemoveEmptyEntries))
                if (AnimalManager.Instance.GetAnimalVariant(id) is { } known) animals.Add(known);
            return animals;
        }
    }

    public int Count => Animals.Count;
    public AnimalVariantMetaBase this[int index] => Animals[index];

    public void Add(AnimalVariantMetaBase animal)
    {
        Animals.Add(animal);
        Write();
    }

    /// <summary>His card is up.</summary>
    public void Meet(AnimalVariantMetaBase animal)
    {
        if (Animals.Remove(animal)) Write();
    }

    public void Clear()
    {
        Animals.Clear();
        Write();
    }

    void Write()
    {
        saved.Value = read = string.Join(',', animals.Select(static animal => animal.id));
        Cloud.Provider.Storage.Save();
    }

    public IEnumerator<AnimalVariantMetaBase> GetEnumerator() => Animals.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
