namespace Trovano;

/// <summary>What a developer can change while the game runs. The defaults are the values that players have.</summary>
public sealed class CheatOptions
{
    const string MonthsPassKey = "Debug_ForceCommonBP";

    static readonly PerGame<CheatOptions> current = new(static () => new());

    public static CheatOptions Current => current.Value;

    /// <summary>Taken over at the next change of any time factor.</summary>
    [Option("Utilities"), Between(0.1, 1)] public float TimeScale { get; set; } = 1;

    /// <summary>The rider falls off for nothing.</summary>
    [Option("Unlocks")] public bool IsInvincible, DontReloadAfterUnlocks;

    /// <summary>Which skins are given and taken: the natural one, others that can be bred, and those that cannot.</summary>
    [Option("UnlockAnimal")] public bool BaseAnimal = true, StandardAnimal = true, EventAnimal = true, BabyAnimal;

    /// <summary>One species; without a name it is all of them.</summary>
    [Option("UnlockAnimal")] public string SelectUnlockAnimal = "";

    /// <summary>How a ridden animal is drawn back to the middle of the track while nobody steers.</summary>
    [Option("Input"), Between(0, 1)] public float speedInfluence = 0.35f;
    [Option("Input")] public float centeringSpeed = 1, centeringExponent = 1.5f;
    [Option("Input")] public bool useTouchDelta;

    /// <summary>Levels of an airship ask for their requirements.</summary>
    [Option("Input")] public bool checkRequirement = true;

    [Option("ENERGY")] public int EnergyCount;
    [Option("Hat")] public HatCategory hatCategory;

    [Option("AnimalChance")] public GenusName Animal = GenusName.horse;
    [Option("AnimalChance"), Between(0, 15)] public int AnimalId;

    /// <summary>Every animal that can be a match is one.</summary>
    [Option("Breeding")] public bool DebugBreeding;
    [Option("Breeding")] public string BreedingAnimal = "";

    /// <summary>The pet that these options act on. It changes with the one that the player raises.</summary>
    [Option("Evolution")] public string EvolutionAnimal = "";

    [Option("Reward")] public string RewardID = "";
    [Option("Reward")] public bool UseRewardUI, ShowAni;

    /// <summary>Visitors come back after <see cref="VisitTime"/> seconds, whatever else holds.</summary>
    [Option("OpenBusinessDebug")] public bool isDebugOpenBusiness;
    [Option("OpenBusinessDebug")] public int VisitTime = 30;

    /// <summary>The boss that comes next, by its place among all; -1 leaves it to chance.</summary>
    public int AppointBossion = -1;
    [Option("BossMission")] public int BossMissionSpace, BossMissionIndex;

    [Option("NPS")] public int AddTicketCount, AddLevel;
    [Option("Badge")] public int AddBadgeCount;
    [Option("VIP")] public float addDebugExp;

    /// <summary>The VIP page shows what a level brings before it is taken. From the next opening on.</summary>
    [Option("VIP")] public bool IsOpenVipDesc;
    [Option("Interstitial AB"), Between(0, 9)] public int PacingPresetIndex;

    /// <summary>In China: what films bring is for sale, as on a day whose films have all been shown.</summary>
    [Option("Ostrix Ad")] public bool IsCloseAd;

    /// <summary>The pass of the month runs even if the player still has that of a beginner. Kept, because it takes effect when the game comes up again.</summary>
    public bool ForceCommonBP
    {
        get => Preferences.GetInt(MonthsPassKey) == 1;
        set => Preferences.SetInt(MonthsPassKey, value ? 1 : 0);
    }

    /// <summary>The event to which these options give tokens.</summary>
    [Option("SpecialEvent")] public string SpecialEventId = "";
    [Option("SpecialEvent")] public int AddTokensCount = 100;

    [Option("SpecialEvent/Chessboard")] public ChessboardPropEnum PropEnum;
    [Option("SpecialEvent/Chessboard")] public int AddChessboardTokensCount = 10;

    /// <summary>The animal whose picture gets pieces.</summary>
    [Option("SpecialEvent/Puzzle")] public string AddPuzzleId = "";
    [Option("SpecialEvent/Puzzle")] public int AddPuzzleCount = 100;

    [Option("LuckyDraw")] public int ArriveGiftCount, LuckyDrawTicket = 1;

    // These take effect as soon as they are set, so the console asks for them elsewhere.
    public int EveryDayNumber = 5, DurationSeconds = 10, PayNextPushDur = 1, NoPayNextPushDur = 1;

    /// <summary>In so many of a hundred places a festival has a crate instead of an obstacle.</summary>
    [Option("PVP & Clan")] public int ReplaceObstacleWithPickup;
    /// <summary>Addresses of recorded races.</summary>
    [Option("PVP & Clan")] public string PVPDataList = "";
    [Option("PVP & Clan")] public bool ForceClanDiscountActive, NoClanLimit;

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
