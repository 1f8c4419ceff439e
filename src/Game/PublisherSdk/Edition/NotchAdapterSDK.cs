namespace Trovano;

/// <summary>Whether the picture has a hole for a camera. Windows have none.</summary>
public static class NotchAdapterSDK
{
    public static void InitNotchAdapterSDK() { }
    public static bool IsNotchEnable() => false;
}
