namespace Trovano;

/// <summary>The bot enters its clan for this week's tournament, and takes the prize of the last one.</summary>
sealed class EnterTheTournament : ClanErrand
{
    public override int Urgency => 65;
    protected override bool IsWanted => ClanTournamentController.IsClanTournamentAvailbale() && HasClan && Pvp.tournamentMainData is { } info
        && (info.enrollInStatus == 0 || info.rewardsInfo?.claimStatus == TournamentRewardInfoData.ToClaim);

    protected override Wish[] There => [new("ClanTournamentRewardUI/Take", 98), new("Self/Take", 95), new("Enroll", 92), new("clanTabTournament", 80)];
}
