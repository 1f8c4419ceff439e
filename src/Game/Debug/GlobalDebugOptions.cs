namespace Trovano;

/// <summary>What is faster in a build for public tests. To switch it on, put an object with this component into a scene. The game itself has none.</summary>
public sealed class GlobalDebugOptions : Component
{
    /// <summary>The longest cruise in such a build, in seconds.</summary>
    public const int publicTestCloudCruiseWaitTime = 300;

    static readonly PerGame<bool> publicTestCloud = new(static () => false), noMissions = new(static () => false), quietUpgrades = new(static () => false);

    public bool _publicTestCloudEnabled;

    /// <summary>If true, cruises are short, and new missions come without waiting.</summary>
    public static bool PublicTestCloudEnabled { get => publicTestCloud.Value; set => publicTestCloud.Value = value; }

    /// <summary>If true, the ship's levels require no missions.</summary>
    public static bool DisableMissions { get => noMissions.Value; set => noMissions.Value = value; }

    /// <summary>If true, the ship grows without its animation.</summary>
    public static bool DisableShipUpgradeAnimation { get => quietUpgrades.Value; set => quietUpgrades.Value = value; }

    public override void OnCreate() => PublicTestCloudEnabled = _publicTestCloudEnabled;
}
