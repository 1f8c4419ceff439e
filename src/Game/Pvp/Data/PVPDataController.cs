namespace Trovano;

/// <summary>Everything about races that is saved with the player: his account, tickets and pictures, and what he rides and wears there.</summary>
public sealed partial class PVPDataController : Component
{
    public const string PVP_PLAYER_INFO_CHANGE = "PVPDataController_PVP_PLAYER_INFO_CHANGE", PVP_RIDE_INFO_CHANGE = "PVPDataController_PVP_RIDE_INFO_CHANGE";
    public const string PVP_TUTORIAL_ANIMAL = "buffaloPvP2212", PVP_TUTORIAL_HAT = "hat_e_hat_PvPRed";

    const int GuideOver = 2;

    readonly CloudString _id = new("PVPDataController_id", PersistenceType.Latest);
    readonly CloudInt _tutorialStep = new("PVPDataController_tutorialStep", PersistenceType.Highest);
    readonly CloudBool _isDelete = new("PVPDataController_IsDelete", false, PersistenceType.Latest);
    readonly CloudInt _playCount = new("PVPDataController_playCount", PersistenceType.Highest);

    public int playerNameMinSize = 5, playerNameMaxSize = 16;

    public PVPOnlineData onlineData { get; private set; } = new();

    /// <summary>Opens the lobby by itself when the player is greeted the next time.</summary>
    public bool AutoInGame;

    public override void OnCreate()
    {
        onlineData = PVPOnlineData.Create();
        // The guide leads him to a button that costs a ticket.
        if (IsNewToRaces) FillTickets();
        if (TutorialStep >= 1 && _id.Value == "") CreateID();
    }

    public override void OnStart() => CacheShopIcons();

    /// <summary>The id by which the game's server knows the player; empty if he has never raced.</summary>
    public string ID => _id.Value;

    /// <summary>Uses the player's account if he has one, because it comes with him to another device. Otherwise the device's own id.</summary>
    public string CreateID()
    {
        string account = LoginManager.Instance.IsLogin() ? LoginManager.UserId : "";
        if (_id.Value == "") _id.Value = account != "" ? account : OstrixPackage.GetDeviceId();
        Cloud.Provider.Storage.Save();
        return _id.Value;
    }

    /// <summary>0 before the guide, 1 from the first race on, 2 when it is over.</summary>
    public int TutorialStep { get => _tutorialStep.Value; set => Keep(_tutorialStep, value); }

    public bool IsTutorialComplete => TutorialStep >= GuideOver;

    /// <summary>Whether the guide still has to lead the player to his first race. One that he did not ride to its end is none.</summary>
    public bool IsNewToRaces => !IsTutorialComplete && PlayCount == 0;

    public bool IsDelete { get => _isDelete.Value; set => Keep(_isDelete, value); }

    /// <summary>How many races the player has ridden to their end.</summary>
    public int PlayCount { get => _playCount.Value; set => Keep(_playCount, value); }

    /// <summary>How many races the player has won since the game was started.</summary>
    public int Victories;

    static void Keep<T>(PersistentValue<T> kept, T value)
    {
        kept.Value = value;
        Cloud.Provider.Storage.Save();
    }

    static void TellRideChanged() => OstrixEventManager.Instance.PostNotify(PVP_RIDE_INFO_CHANGE);

    /// <summary>Called when the server has forgotten the player, so that the game does, too.</summary>
    public void DeleteAccount()
    {
        PVPManager.Instance.userData = new();
        _id.Value = "";
        ForgetAvatars();
        FillTickets();
        IsDelete = true;
    }

    /// <summary>Begins the long form of the guide anew. The player keeps his account.</summary>
    internal void DebugBeginGuide()
    {
        _tutorialStep.Reset();
        onlineData.newTutorial = false;
    }

    public void DebugResetData()
    {
        DeleteAccount();
        _tutorialStep.Reset();
        playUnlimitTime.Value = 0;
        seasonRewarded.Value = "";
        IsDelete = false;
    }
}
