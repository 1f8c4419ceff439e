namespace Trovano;

/// <summary>What a developer can change while the game runs. The defaults are the values that players have.</summary>
public sealed class CheatOptions
{
    const string MonthsPassKey = "Debug_ForceCommonBP";

    static readonly PerGame<CheatOptions> current = new(static () => new());

    public static CheatOptions Current => current.Value;

    /// <summary>Applied when any other time scale changes the next time.</summary>
    [Option("Utilities"), Between(0.1, 1)] public float TimeScale { get; set; } = 1;

    /// <summary>With <c>IsInvincible</c> no crash throws the rider off.</summary>
    [Option("Unlocks")] public bool IsInvincible, DontReloadAfterUnlocks;

    /// <summary>Which variants are unlocked or removed: the natural one, others that can be bred, those that can't be bred, and babies.</summary>
    [Option("UnlockAnimal")] public bool BaseAnimal = true, StandardAnimal = true, EventAnimal = true, BabyAnimal;

    /// <summary>The species to unlock; empty for all.</summary>
    [Option("UnlockAnimal")] public string SelectUnlockAnimal = "";

    /// <summary>How strongly a ridden animal moves back to the middle of the track while the player does not steer.</summary>
    [Option("Input"), Between(0, 1)] public float speedInfluence = 0.35f;
    [Option("Input")] public float centeringSpeed = 1, centeringExponent = 1.5f;
    [Option("Input")] public bool useTouchDelta;

    /// <summary>If false, the ship's levels can be bought without meeting their requirements.</summary>
    [Option("Input")] public bool checkRequirement = true;

    [Option("ENERGY")] public int EnergyCount;
    [Option("Hat")] public HatCategory hatCategory;

    [Option("AnimalChance")] public GenusName Animal = GenusName.horse;
    [Option("AnimalChance"), Between(0, 15)] public int AnimalId;

    /// <summary>If true, every animal that can be a match is one.</summary>
    [Option("Breeding")] public bool DebugBreeding;
    [Option("Breeding")] public string BreedingAnimal = "";

    /// <summary>The pet that these options change. It follows the one that the player is raising.</summary>
    [Option("Evolution")] public string EvolutionAnimal = "";

    [Option("Reward")] public string RewardID = "";
    [Option("Reward")] public bool UseRewardUI, ShowAni;

    /// <summary>If true, visitors always come back after <see cref="VisitTime"/> seconds.</summary>
    [Option("OpenBusinessDebug")] public bool isDebugOpenBusiness;
    [Option("OpenBusinessDebug")] public int VisitTime = 30;

    /// <summary>The index of the next boss; -1 for a random one.</summary>
    public int AppointBossion = -1;
    [Option("BossMission")] public int BossMissionSpace, BossMissionIndex;

    [Option("NPS")] public int AddTicketCount, AddLevel;
    [Option("Badge")] public int AddBadgeCount;
    [Option("VIP")] public float addDebugExp;

    /// <summary>If true, the VIP page shows the gifts of a level before they are taken. Applied when the page is opened the next time.</summary>
    [Option("VIP")] public bool IsOpenVipDesc;
    [Option("Interstitial AB"), Between(0, 9)] public int PacingPresetIndex;

    /// <summary>For China: as if no films were left today, so that what they bring is for sale.</summary>
    [Option("Ostrix Ad")] public bool IsCloseAd;

    /// <summary>
    /// If true, the monthly pass runs even if the player still has the beginner's pass. It is saved, because it takes effect at the next start.
    /// </summary>
    public bool ForceCommonBP
    {
        get => Preferences.GetInt(MonthsPassKey) == 1;
        set => Preferences.SetInt(MonthsPassKey, value ? 1 : 0);
    }

    /// <summary>The event that gets tokens by these options.</summary>
    [Option("SpecialEvent")] public string SpecialEventId = "";
    [Option("SpecialEvent")] public int AddTokensCount = 100;

    [Option("SpecialEvent/Chessboard")] public ChessboardPropEnum PropEnum;
    [Option("SpecialEvent/Chessboard")] public int AddChessboardTokensCount = 10;

    /// <summary>The animal whose puzzle gets pieces.</summary>
    [Option("SpecialEvent/Puzzle")] public string AddPuzzleId = "";
    [Option("SpecialEvent/Puzzle")] public int AddPuzzleCount = 100;

    [Option("LuckyDraw")] public int ArriveGiftCount, LuckyDrawTicket = 1;

    // These take effect as soon as they are set, so the console shows them in another place.
    public int EveryDayNumber = 5, DurationSeconds = 10, PayNextPushDur = 1, NoPayNextPushDur = 1;

    /// <summary>In how many percent of the places a festival puts a crate in place of an obstacle.</summary>
    [Option("PVP & Clan")] public int ReplaceObstacleWithPickup;
    /// <summary>The addresses of recorded races.</summary>
    [Option("PVP & Clan")] public string PVPDataList = "";
    [Option("PVP & Clan")] public bool ForceClanDiscountActive, NoClanLimit;

    /// <summary>Deletes everything that the player has, on this device and in the cloud.</summary>
    public static void ClearPlayerPrefs()
    {
        // Has to come first, because it still saves whatever waits to be saved.
        DataManager.DeleteData();
        Preferences.DeleteAll();
        Preferences.Save();
        Cloud.Provider.Storage.Clear();
    }
}
