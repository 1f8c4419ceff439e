namespace Trovano;

public static class OstrixDeviceID
{
    /// <summary>Stays the same as long as the game is installed.</summary>
    public static string GerDeviceID() => Application.DeviceId;
}
