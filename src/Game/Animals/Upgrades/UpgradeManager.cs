namespace Trovano;

/// <summary>Knows what every number is before any upgrade, and keeps the upgrades of the whole game.</summary>
public sealed partial class UpgradeManager : Singleton<UpgradeManager>
{
    readonly Dictionary<UpgradeKeys, UpgradeValue> defaults = [];

    public UpgradeContainer globalUpgrades { get; } = new();
    public UpgradeContainer GlobalUpgrades => globalUpgrades;

    public override void OnCreate()
    {
        defaults.Clear();
        globalUpgrades.Clear();
        RegisterDefaults();
    }

    void Register(UpgradeOperations operation, float value, params ReadOnlySpan<UpgradeKeys> keys)
    {
        foreach (var key in keys) defaults.TryAdd(key, new(operation, value));
    }

    public UpgradeValue? GetDefaultValue(UpgradeKeys key) => defaults.GetValueOrDefault(key);
    public UpgradeValue? GetGlobalUpgrade(UpgradeKeys key) => globalUpgrades.GetUpgrade(key);

    /// <summary>What all upgrades together make of a number: the usual value while there is none.</summary>
    public static float Global(UpgradeKeys key, float usual = 1) => Instance.GetGlobalUpgrade(key)?.Value ?? usual;

    /// <summary>The same, with what the young animal adds that comes along.</summary>
    public static float Companion(UpgradeKeys key) => Instance.GetCompanionUpgrade(key)?.Value ?? 1;

    /// <summary>Of the baby that follows the rider; without one the whole game's.</summary>
    public UpgradeValue? GetCompanionUpgrade(UpgradeKeys key) =>
        Player.Instance.babyAnimal.Live is { } baby ? baby.babyUpgrades.GetUpgrade(key) ?? GetGlobalUpgrade(key) : GetGlobalUpgrade(key);

    /// <summary>A baby's upgrade has the picture of what it improves.</summary>
    public Sprite? GetIcon(UpgradeKeys key)
    {
        Log.Info("key:::" + key);
        string name = key.ToString().Replace("babyGlobal", "").Replace("baby", "");
        return Resources.Load<Sprite>($"Ostrix/Textures/UpgradeIcon/{char.ToLowerInvariant(name[0])}{name[1..]}");
    }

    public void ApplyGlobalUpgrades() { }
}
