namespace Trovano;

/// <summary>The bot rides in the lands of its clan's missions, until today's part of them is done.</summary>
sealed class RideForTheClan : ClanErrand
{
    static ClanMissionItemData? Next => ClansDay.Missions.FirstOrDefault(static mission => ClansDay.LeadsElsewhere(mission.mode, mission.scene));

    /// <summary>Before the errands that visit the other ships: those would keep the bot there for as long as the ships can fly.</summary>
    public override int Urgency => 31;
    protected override bool IsWanted => Next is not null;
    protected override Wish[] There => [new($"Mission{Next?.missionId}/Go", 90), new("clanTabMissions", 70)];
}
