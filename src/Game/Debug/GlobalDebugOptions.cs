namespace Trovano;

public static class GlobalDebugOptions
{
    public const int publicTestCloudCruiseWaitTime = 300;

    public static bool PublicTestCloudEnabled => false;
    public static bool DisableShipUpgradeAnimation => false;
}
