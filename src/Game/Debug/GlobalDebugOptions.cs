namespace Trovano;

public static class GlobalDebugOptions
{
    public const int publicTestCloudCruiseWaitTime = 300;

    public static bool PublicTestCloudEnabled => false;
    public static bool DisableShipUpgradeAnimation => false;

    /// <summary>Off, the game clock follows the server's.</summary>
    public static bool DisableNetworkTime => false;
}
