namespace Trovano;

/// <summary>The abilities of guests of honour. They have everything that their kind can learn from the beginning.</summary>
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

    // Called several times a frame for every running animal.
    public void SetPropertyValue(string animalName, UpgradeKeys upgradeKey, UpgradeValue? upgradeValue)
    {
        if (upgradeValue is not null && sheets.TryGetValue(animalName, out var sheet) && sheet.TryGetValue(upgradeKey, out float value))
            upgradeValue.Replace(value);
    }

    public bool GetCoinsFromGoingMaxSpeed(string animalName, UpgradeKeys upgradeKey, bool initBool) =>
        initBool || sheets.TryGetValue(animalName, out var sheet) && sheet.ContainsKey(upgradeKey);

    /// <summary>Raises the value to what a guest of honour from the world of this species saves, if the player has him.</summary>
    public void SetExpendEnergy(AnimalMeta species, UpgradeKeys upgradeKey, UpgradeValue upgradeValue)
    {
        if (Array.Find(animalPropertyDatas, sheet => sheet.Area == species.area) is not { } from) return;
        if (ZooManager.Instance.HasAnimalById(from.Animal) && sheets[from.Animal].TryGetValue(upgradeKey, out float value))
            upgradeValue.Replace(MathF.Max(upgradeValue.Value, value));
    }

    public AnimalPropertyData? GetAnimalPropertyData(string animal) => Array.Find(animalPropertyDatas, sheet => sheet.Animal == animal);
}
