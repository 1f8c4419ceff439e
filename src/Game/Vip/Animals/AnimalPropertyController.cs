namespace Trovano;

/// <summary>Guests of honour come with all that their kind can learn.</summary>
public sealed class AnimalPropertyController
{
    readonly Dictionary<string, Dictionary<UpgradeKeys, float>> sheets = new(StringComparer.Ordinal);
    AnimalPropertyData[] animalPropertyDatas = [];

    public void Init()
    {
        animalPropertyDatas = AnimalPropertyData.All;
        foreach (var sheet in animalPropertyDatas)
        {
            var species = AnimalManager.Instance.GetAnimalMeta(sheet.Species);
            var values = sheets[sheet.Animal] = [];
            foreach (var line in sheet.Values)
                if (line.ValueFor(species) is { } known) values.TryAdd(line.Key, known);
        }
    }

    // Every running animal asks this several times a frame.
    public void SetPropertyValue(string animalName, UpgradeKeys upgradeKey, UpgradeValue? upgradeValue)
    {
        if (upgradeValue is not null && sheets.TryGetValue(animalName, out var sheet) && sheet.TryGetValue(upgradeKey, out float value)) upgradeValue.Replace(value);
    }

    public bool GetCoinsFromGoingMaxSpeed(string animalName, UpgradeKeys upgradeKey, bool initBool) =>
        initBool || sheets.TryGetValue(animalName, out var sheet) && sheet.ContainsKey(upgradeKey);

    /// <summary>A guest of honour from there knows how to save energy in a world.</summary>
    public void SetExpendEnergy(AnimalMeta species, UpgradeKeys upgradeKey, UpgradeValue? upgradeValue)
    {
        if (upgradeValue is null || Array.Find(animalPropertyDatas, sheet => sheet.Area == species.area) is not { } from) return;
        if (ZooManager.Instance.HasAnimalById(from.Animal) && sheets[from.Animal].TryGetValue(upgradeKey, out float value))
            upgradeValue.Replace(MathF.Max(upgradeValue.Value, value));
    }

    public AnimalPropertyData? GetAnimalPropertyData(string animal) => Array.Find(animalPropertyDatas, sheet => sheet.Animal == animal);
}
