namespace Engine;

/// <summary>The program and the computer it runs on.</summary>
public static class Application
{
    const string DeviceFile = "device.txt";

    static readonly PerGame<string> device = new(KeptDevice);
    static readonly PerGame<string> clipboard = new(() => "");
    static readonly PerGame<bool> reachable = new(() => true);

    public static IComputer? Computer { get; set; }

    /// <summary>Somebody makes the game with this program, and wants to know more than a player.</summary>
    public static bool IsForDevelopers { get; set; }

    public static string Version { get; } = typeof(Application).Assembly.GetName().Version!.ToString(3);

    /// <summary>The language that the player reads everywhere else, as the program was told at its start.</summary>
    public static string SystemLanguage { get; set; } = Languages.First;

    /// <summary>Stays the same for as long as the player's folder does. In memory there is only one device.</summary>
    public static string DeviceId => device.Value;

    /// <summary>The publisher says whether there is a network, so that a game without one can be played too.</summary>
    public static bool NetworkReachable { get => reachable.Value; set => reachable.Value = value; }

    public static string Clipboard
    {
        get => Computer?.Clipboard ?? clipboard.Value;
        set
        {
            clipboard.Value = value;
            Computer?.Clipboard = value;
        }
    }

    /// <summary>Opens pages of the web only: some links come from a server, and a computer would also open programs.</summary>
    public static void OpenLink(string link)
    {
        if (!Uri.TryCreate(link, UriKind.Absolute, out var address) || (address.Scheme != Uri.UriSchemeHttp && address.Scheme != Uri.UriSchemeHttps))
        {
            Log.Warning($"\"{link}\" is no page of the web");
            return;
        }
        Log.Info($"opening {address}");
        Computer?.Open(address);
    }

    static string KeptDevice()
    {
        if (!Files.OnDisk) return "device";
        // Whatever servers keep for the player hangs on this name, so it lies in two places.
        string read = Files.ReadText(DeviceFile) ?? "", copy = Preferences.GetText(DeviceFile);
        string kept = read != "" ? read : copy != "" ? copy : Guid.NewGuid().ToString("N");
        if (kept != read) Files.Write(DeviceFile, kept);
        if (kept != copy) Preferences.SetText(DeviceFile, kept);
        return kept;
    }
}
