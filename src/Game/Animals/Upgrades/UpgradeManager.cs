namespace Trovano;

/// <summary>Has the value of everything before any upgrade, and the upgrades that count for the whole game.</summary>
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

    /// <summary>The value with all upgrades that count for the whole game, or the usual one if the key is unknown.</summary>
    public static float Global(UpgradeKeys key, float usual = 1) => Instance.GetGlobalUpgrade(key)?.Value ?? usual;

    /// <summary>Like <see cref="Global"/>, but with the upgrades of the young animal that comes along on the ride.</summary>
    public static float Companion(UpgradeKeys key) => Instance.GetCompanionUpgrade(key)?.Value ?? 1;

    /// <summary>The value of the young animal that follows the rider. Without one it is that of the whole game.</summary>
    public UpgradeValue? GetCompanionUpgrade(UpgradeKeys key) =>
        Player.Instance.babyAnimal.Live is { } baby ? baby.babyUpgrades.GetUpgrade(key) ?? GetGlobalUpgrade(key) : GetGlobalUpgrade(key);

    /// <summary>The icon of an upgrade. A young animal's upgrade has the icon of what it improves.</summary>
    public Sprite? GetIcon(UpgradeKeys key)
    {
        Log.Info("key:::" + key);
        string name = key.ToString().Replace("babyGlobal", "").Replace("baby", "");
        return Resources.Load<Sprite>($"Ostrix/Textures/UpgradeIcon/{char.ToLowerInvariant(name[0])}{name[1..]}");
    }

    public void ApplyGlobalUpgrades() { }
}
