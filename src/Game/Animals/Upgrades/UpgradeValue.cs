namespace Trovano;

/// <summary>A value that upgrades can change. The result is kept, because animals ask for it in every frame.</summary>
public sealed class UpgradeValue(UpgradeOperations operation, float defaultValue)
{
    readonly List<UpgradeValueModifier> modifiers = [];

    public float Value { get; private set; } = defaultValue;
    public float DefaultValue { get; } = defaultValue;
    public UpgradeOperations Operation => operation;

    public void Apply(UpgradeValueModifier? modifier)
    {
        if (modifier is null) return;
        if (operation == UpgradeOperations.equals && modifiers.Count > 0) Log.Warning($"{modifier.key} has been overwritten with a new value");
        float v = modifier.value;
        Value = operation switch
        {
            UpgradeOperations.add => Value + v,
            UpgradeOperations.subtract => Value - v,
            UpgradeOperations.multiply => Value * v,
            UpgradeOperations.divide => Value / v,
            _ => v,
        };
        modifiers.Add(modifier);
    }

    /// <summary>Removes an upgrade. With the operation equals the value returns to its default, whichever upgrade is removed.</summary>
    public void Remove(UpgradeValueModifier modifier)
    {
        if (!modifiers.Remove(modifier)) return;
        if (operation == UpgradeOperations.equals)
        {
            Reset();
            return;
        }
        float v = modifier.value;
        Value = operation switch
        {
            UpgradeOperations.add => Value - v,
            UpgradeOperations.subtract => Value + v,
            UpgradeOperations.multiply => Value / v,
            _ => Value * v,
        };
    }

    public void Set(float value)
    {
        Value = value;
        modifiers.Clear();
    }

    public void Reset() => Set(DefaultValue);
    public void Replace(float value) => Value = value;
}
