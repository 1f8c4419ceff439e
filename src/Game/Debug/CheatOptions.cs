namespace Trovano;

/// <summary>What a developer can change while the game runs. The defaults are the values that players have.</summary>
public sealed class CheatOptions
{
    static readonly PerGame<CheatOptions> current = new(static () => new());

    public static CheatOptions Current => current.Value;

    /// <summary>Taken over at the next change of any time factor.</summary>
    [Option("Utilities"), Between(0.1, 1)] public float TimeScale { get; set; } = 1;

    /// <summary>How a ridden animal is drawn back to the middle of the track while nobody steers.</summary>
    [Option("Input"), Between(0, 1)] public float speedInfluence = 0.35f;
    [Option("Input")] public float centeringSpeed = 1, centeringExponent = 1.5f;

    /// <summary>Every animal that can be a match is one.</summary>
    [Option("Breeding")] public bool DebugBreeding;

    [Option("Input")] public bool useTouchDelta;
    [Option("Unlocks")] public bool IsInvincible;
    [Option("Ocean Zoo")] public bool LockOxygen;
    [Option("PVP & Clan")] public bool ForceClanDiscountActive, NoClanLimit, PVPDebugServer;

    /// <summary>Levels of an airship ask for their requirements.</summary>
    [Option("Input")] public bool checkRequirement = true;

    /// <summary>Keys in the zoo: F2 previews the show of a pen, W forces an upgrade of the space ship.</summary>
    public bool DeveloperKeys;

    /// <summary>Visitors come back after <see cref="VisitTime"/> seconds, whatever else holds.</summary>
    [Option("OpenBusinessDebug")] public bool isDebugOpenBusiness;

    [Option("OpenBusinessDebug")] public float VisitTime = 30;
    [Option("BossMission")] public int AppointBossion = -1, BossMissionSpace, BossMissionIndex;
    [Option("NPS")] public int AddTicketCount, AddLevel;
    [Option("Badge")] public int AddBadgeCount;

    /// <summary>In so many of a hundred places a festival has a crate instead of an obstacle.</summary>
    [Option("PVP & Clan")] public int ReplaceObstacleWithPickup;

    /// <summary>The player begins anew, on this device and in the cloud.</summary>
    public static void ClearPlayerPrefs()
    {
        // First of all, because it still saves what waits.
        DataManager.DeleteData();
        Preferences.DeleteAll();
        Preferences.Save();
        Cloud.Provider.Storage.Clear();
    }
}
