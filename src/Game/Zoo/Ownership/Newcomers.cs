using System.Collections;

namespace Trovano;

/// <summary>
/// Animals that the player has not been shown yet, in the order in which they came. They are saved, so that a new
/// start of the game does not lose them.
/// </summary>
public sealed class Newcomers(string key) : IReadOnlyList<AnimalVariantMetaBase>
{
    readonly CloudString saved = new(key, PersistenceType.Latest);
    readonly List<AnimalVariantMetaBase> animals = [];
    string read = "";

    /// <summary>Read again whenever the saved text has changed, because another device may have added animals.</summary>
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

    /// <summary>Called when the player is shown the animal.</summary>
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
