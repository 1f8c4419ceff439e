namespace Game.Tests.Run;

public class WorldTests : RunGame
{
    public static readonly TheoryData<Area> Worlds = [.. Enum.GetValues<Area>().Where(area => area != Area.None)];

    [Theory, MemberData(nameof(Worlds))]
    public void Every_world_can_be_run_through_to_its_last_zone(Area area)
    {
        BeginRun(area);
        int zones = Track.currentWorld!.activeZones.Length;
        if (area != Area.Tutorial) Assert.NotEmpty(Herd());
        LeadAlong(1000 * (zones - 1) + 100, step: 8);
        Assert.Equal(zones - 1, Rider.currentZone);
        Assert.True(Track.GetPathStateAt(Rider.Position.Z).isValid);
        NothingWentWrong();
    }
}
