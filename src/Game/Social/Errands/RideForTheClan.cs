namespace Trovano;

/// <summary>The bot lets its clan's missions lead it to their land, until this day's part is done.</summary>
sealed class RideForTheClan : ClanErrand
{
    static ClanMissionItemData? Next => ClansDay.Missions.FirstOrDefault(static mission => ClansDay.LeadsElsewhere(mission.mode, mission.scene));

    /// <summary>Else it would stay on the other ships for as long as they can fly.</summary>
    public override int Urgency => 31;
    protected override bool IsWanted => Next is not null;
    protected override Wish[] There => [new($"Mission{Next?.missionId}/Go", 90), new("clanTabMissions", 70)];
}
