namespace Trovano;

/// <summary>What a public test build does faster. An object of this kind in a scene switches it on; no shipped template has one.</summary>
public sealed class GlobalDebugOptions : Component
{
    /// <summary>No cruise lasts longer then, in seconds.</summary>
    public const int publicTestCloudCruiseWaitTime = 300;

    static readonly PerGame<bool> publicTestCloud = new(static () => false), noMissions = new(static () => false), quietUpgrades = new(static () => false);

    public bool _publicTestCloudEnabled;

    /// <summary>Cruises are short, and missions come without waiting.</summary>
    public static bool PublicTestCloudEnabled { get => publicTestCloud.Value; set => publicTestCloud.Value = value; }

    /// <summary>The ship grows without asking for missions.</summary>
    public static bool DisableMissions { get => noMissions.Value; set => noMissions.Value = value; }

    /// <summary>The ship grows without its show.</summary>
    public static bool DisableShipUpgradeAnimation { get => quietUpgrades.Value; set => quietUpgrades.Value = value; }

    public override void OnCreate() => PublicTestCloudEnabled = _publicTestCloudEnabled;
}
