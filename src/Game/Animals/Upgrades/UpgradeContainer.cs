namespace Trovano;

/// <summary>
/// The upgraded values of one species, one young animal or the whole game. Each starts with the game's default when it is first asked for.
/// </summary>
public sealed class UpgradeContainer
{
    readonly Dictionary<UpgradeKeys, UpgradeValue> values = [];

    public UpgradeValue? GetUpgrade(UpgradeKeys key)
    {
        if (values.TryGetValue(key, out var value)) return value;
        return UpgradeManager.Instance.GetDefaultValue(key) is { } model
            ? values[key] = new(model.Operation, model.DefaultValue)
            : null;
    }

    public void ApplyModifier(UpgradeValueModifier modifier) => GetUpgrade(modifier.key)?.Apply(modifier);

    public void RemoveModifier(UpgradeValueModifier modifier)
    {
        if (values.TryGetValue(modifier.key, out var value)) value.Remove(modifier);
    }

    public void Clear() => values.Clear();
}
