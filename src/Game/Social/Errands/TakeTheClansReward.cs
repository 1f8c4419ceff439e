namespace Trovano;

/// <summary>The bot takes what its clan's missions have brought.</summary>
sealed class TakeTheClansReward : ClanErrand
{
    public override int Urgency => 66;
    protected override bool IsWanted => Pvp.clanMissionController.ToClaim > 0;
    protected override Wish[] There => [new("Pay/Claim", 95), new("clanTabMissions", 80)];
}
