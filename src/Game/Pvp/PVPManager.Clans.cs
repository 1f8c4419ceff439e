namespace Trovano;

// Clans and friends use the same account as races, so their components hang on the same object.
public sealed partial class PVPManager
{
    const float ToastSeconds = 1.5f;

    public ClanSystemNetController clanNetController = null!;
    public FriendSystemNetController friendNetController = null!;
    public ClanMissionController clanMissionController = null!;
    public ClanTournamentController clanTournamentController = null!;
    public ClanSystemNotification clanSystemNotification = null!;

    /// <summary>This week's tournament; null until the server has answered.</summary>
    public TournamentInfoData? tournamentMainData;

    /// <summary>The tournament's round that runs, or comes next.</summary>
    public TournamentNotiInfo? tournamentNotiData;

    /// <summary>What the shop of the tournament sells; null until the server has answered.</summary>
    LiveOpsResponseShopData? clanSale;

    static void AddClans(PVPManager manager, GameObject parts)
    {
        manager.clanNetController = parts.Add<ClanSystemNetController>();
        manager.friendNetController = parts.Add<FriendSystemNetController>();
        manager.clanMissionController = parts.Add<ClanMissionController>();
        manager.clanTournamentController = parts.Add<ClanTournamentController>();
        manager.clanSystemNotification = parts.Add<ClanSystemNotification>();
    }

    /// <summary>Works without a login, too.</summary>
    public void RequrestTourNamentData()
    {
        clanNetController.GetTourNamentInfo(static info =>
        {
            if (info is not null) ClanTournamentController.InitData(info);
        });
        clanNetController.GetClanTournamentEventData(sale => clanSale = sale);
    }

    /// <summary>Whether the player has won the discount for this product.</summary>
    internal bool SellsForLess(string productId) => BuffManager.Instance.GetBuffData(BuffType.ClanDiscount) is not null
        && clanSale?.package_list.Exists(package => package.item_series_id == productId) == true;

    public static EventMissionType GetTourNamentType(Area scene, int typeValue) => ClanAims.TypeOf(typeValue);

    /// <summary>Tells the player why a clan refused him. Most error codes have a text.</summary>
    public static void ShowClan_TotastErrorCode(int errorCode, string playerName) => Tell(errorCode switch
    {
        6002 => "clan_msg_nameexisted",
        6003 => "clan_msg_anotherclan",
        6004 => "clan_msg_leave",
        6005 or 6009 or 6010 => "clan_msg_numlimit",
        6006 => "clan_msg_inviteagain",
        6007 or 6100 => "clan_msg_unknown",
        6008 => "clan_msg_requestagain",
        6011 => "clan_msg_alreadyintheclan",
        6101 => "clan_mission_rewardgot",
        _ => "",
    }, playerName);

    public static void ShowFriend_TotastErrorCode(int errorCode) => Tell(errorCode switch
    {
        5001 => "friend_msg_friends",
        5002 => "friend_msg_requestlimit",
        5003 => "friend_msg_numlimit",
        5004 => "friend_msg_requestagain",
        5005 => "friend_msg_noneed",
        _ => "",
    });

    /// <summary>Shows a short message that goes by itself. Bad words in the name are hidden.</summary>
    internal static void Tell(string term, string name = "")
    {
        if (term != "") UIToast.ShowToastClear(Texts.Format(term, RiderRow.NameOf(name)), ToastSeconds);
    }
}
