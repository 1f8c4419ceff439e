namespace Trovano;

/// <summary>Whether the screen has a notch for a camera. Windows on a computer never have one.</summary>
public static class NotchAdapterSDK
{
    public static void InitNotchAdapterSDK() { }
    public static bool IsNotchEnable() => false;
}
