namespace Trovano;

// Settings of developers. They belong to the device, not to the player.
public sealed partial class PVPManager
{
    const string Prefix = "PVPManager_";

    /// <summary>Races, clans and friends ask the server on which new things are tried. The game begins anew with it.</summary>
    public static bool DebugServer
    {
        get => IsSet(nameof(DebugServer));
        set
        {
            if (value == DebugServer) return;
            Set(nameof(DebugServer), value);
            Scene.Load("GameScene");
        }
    }

    /// <summary>Rivals come from files of this device, where each race leaves its own.</summary>
    public static bool DebugPlayWithLocalData { get => IsSet(nameof(DebugPlayWithLocalData)); set => Set(nameof(DebugPlayWithLocalData), value); }

    /// <summary>On that server each result brings 100 points more.</summary>
    public static bool DebugPlayWithMoreScore { get => IsSet(nameof(DebugPlayWithMoreScore)); set => Set(nameof(DebugPlayWithMoreScore), value); }

    /// <summary>The lane on which every race starts; below 0 chance decides.</summary>
    public static int DebugLockTrack
    {
        get => Preferences.GetInt(Prefix + nameof(DebugLockTrack), -1);
        set => Preferences.SetInt(Prefix + nameof(DebugLockTrack), value);
    }

    static bool IsSet(string name) => Preferences.GetInt(Prefix + name) != 0;
    static void Set(string name, bool value) => Preferences.SetInt(Prefix + name, value ? 1 : 0);
}
