namespace Trovano;

/// <summary>The bot takes the reward of its clan's missions.</summary>
sealed class TakeTheClansReward : ClanErrand
{
    public override int Urgency => 66;
    protected override bool IsWanted => Pvp.clanMissionController.ToClaim > 0;
    protected override Wish[] There => [new("Pay/Claim", 95), new("clanTabMissions", 80)];
}
