namespace Trovano;

/// <summary>What the bot does for its clan. It opens the clans' screen from the bar, like everybody.</summary>
abstract class ClanErrand : Errand
{
    protected static PVPManager Pvp => PVPManager.Instance;
    protected static ClanPanelUI? Panel => Pvp.ui.clanPanelUI;
    protected static bool HasClan => Pvp.userData.ClanId > 0;

    protected abstract bool IsWanted { get; }
    protected abstract Wish[] There { get; }

    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && PVPManager.Existing is { } pvp && pvp.IsClanAvailable() && pvp.userData is { gameUserId: not "", playerName: not "" } && IsWanted;
    public override Wish[] Way => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR ? [.. There, new("bar_bot/Clan", 40)] : [new("GoRegular", 60), new("Ships", 40)];
}

/// <summary>A clan of its own, as soon as it may have one.</summary>
sealed class FoundAClan : ClanErrand
{
    public override int Urgency => 45;
    protected override bool IsWanted => !HasClan && CreateClanPanel.CreateClanTimers.Value <= 1;

    /// <summary>It touches the field, and writes.</summary>
    protected override Wish[] There => [new("CreateClanPanel/Name", CreateClanPanel.IsNamed ? 0 : 95), new("CreateClanPanel/Free", CreateClanPanel.IsNamed ? 95 : 0), new("Found", 80)];
}

/// <summary>Looks now and then who stands at the door, and takes him in.</summary>
sealed class TakeRidersIn : ClanErrand
{
    const float SecondsBetween = 400;
    const int Enough = 12;

    double lookedAt = double.MinValue;

    public override int Urgency => 44;

    protected override bool IsWanted
    {
        get
        {
            if (!HasClan || Pvp.userData.ClanMemberNum >= Enough) return false;
            if (Panel is { Object.Shown: true } panel && panel.GetClanInfoUI()?.clanInfoData is { isHaveClan: 1, isHaveMessage: 0 }) lookedAt = Time.Real;
            return Time.Real - lookedAt > SecondsBetween;
        }
    }

    protected override Wish[] There => [new("ClanMessageListUI/Agree", 95), new("ClanMessageListUI/Read", 90), new("Head/Messages", 80)];
}

/// <summary>Takes what the clan's missions have brought.</summary>
sealed class TakeTheClansReward : ClanErrand
{
    public override int Urgency => 66;
    protected override bool IsWanted => Pvp.clanMissionController.ToClaim > 0;
    protected override Wish[] There => [new("Pay/Claim", 95), new("clanTabMissions", 80)];
}

/// <summary>Enters the clan for this week's tournament, and takes the prize of the last.</summary>
sealed class RideInTheTournament : ClanErrand
{
    public override int Urgency => 65;
    protected override bool IsWanted => ClanTournamentController.IsClanTournamentAvailbale() && HasClan && Pvp.tournamentMainData is { } info
        && (info.enrollInStatus == 0 || info.rewardsInfo?.claimStatus == TournamentRewardInfoData.ToClaim);

    protected override Wish[] There => [new("ClanTournamentRewardUI/Take", 98), new("Self/Take", 95), new("Enroll", 92), new("clanTabTournament", 80)];
}

/// <summary>Rides where the clan's missions send it.</summary>
sealed class RideForTheClan : ClanErrand
{
    const int RidesElsewhere = 2;

    int lastRide;
    bool isThere;

    /// <summary>Else it would stay on the other ships for as long as they can fly.</summary>
    public override int Urgency => 31;

    protected override bool IsWanted
    {
        get
        {
            if (!Pvp.clanMissionController.IsMissionRunning() || Next is null) return false;
            if (Panel is { Object.Shown: true }) return isThere = true;
            if (isThere) lastRide = GM.Instance.TotalGameCount;
            isThere = false;
            return GM.Instance.TotalGameCount >= lastRide + RidesElsewhere;
        }
    }

    /// <summary>What is bound to a land comes first: the rest is ridden anywhere.</summary>
    static ClanMissionItemData? Next => Pvp.clanMissionController.missions.Where(static mission => !mission.IsFinished() && mission.mode == ActiveWorldState.Normal)
        .MinBy(static mission => mission.IsAllArea());

    protected override Wish[] There => [new($"Mission{Next?.missionId}/Go", 90), new("clanTabMissions", 70)];
}
