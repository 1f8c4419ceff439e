namespace Engine;

/// <summary>The program and the computer it runs on.</summary>
public static class Application
{
    const string DeviceFile = "device.txt";

    static readonly PerGame<string> device = new(KeptDevice);
    static readonly PerGame<string> clipboard = new(() => "");
    static readonly PerGame<bool> reachable = new(() => true);

    public static IComputer? Computer { get; set; }

    /// <summary>True when the program was started for developers, who see more than players do.</summary>
    public static bool IsForDevelopers { get; set; }

    public static string Version { get; } = typeof(Application).Assembly.GetName().Version!.ToString(3);

    /// <summary>The language of the player's computer, set when the program starts.</summary>
    public static string SystemLanguage { get; set; } = Languages.First;

    /// <summary>A name for this computer that stays the same as long as the player's folder exists.</summary>
    public static string DeviceId => device.Value;

    /// <summary>Whether there is a network. The simulated publisher sets it, so that the game can be tried without one.</summary>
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

    /// <summary>Opens a page in the player's browser, and only web pages: some links come from a server, and others could start programs.</summary>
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

    /// <summary>Shows a picture from the game's own folder in the program that the player has for pictures. False if he has none.</summary>
    public static bool ShowPicture(string name)
    {
        if (!Files.OnDisk || Files.Read(name) is null) return false;
        Files.Flush();
        return Computer?.Open(new(Path.Combine(Files.Folder, name))) == true;
    }

    static string KeptDevice()
    {
        if (!Files.OnDisk) return "device";
        // The servers know the player by this id, so it is kept in two places: losing it would lose what they keep for him.
        string read = Files.ReadText(DeviceFile) ?? "", copy = Preferences.GetText(DeviceFile);
        string kept = read != "" ? read : copy != "" ? copy : Guid.NewGuid().ToString("N");
        if (kept != read) Files.Write(DeviceFile, kept);
        if (kept != copy) Preferences.SetText(DeviceFile, kept);
        return kept;
    }
}
