namespace Trovano;

public static class OstrixDeviceID
{
    /// <summary>An id that stays the same for as long as the game is installed.</summary>
    public static string GerDeviceID() => Application.DeviceId;
}
