/*
 * Runs through the worlds from the first zone to the last, and checks that gate names follow the
 * language after a world was built.
 */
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
        // Ends 100 into the last zone: with three zones that is 1000 * 2 + 100 = 2100.
        LeadAlong(1000 * (zones - 1) + 100, step: 8);
        Assert.Equal(zones - 1, Rider.currentZone);
        Assert.True(Track.GetPathStateAt(Rider.Position.Z).isValid);
        NothingWentWrong();
    }

    /// <summary>A world is built once. Its gates used to keep the language of that moment until the next start.</summary>
    [Fact]
    public void Its_gates_bear_their_names_in_the_language_that_is_spoken_now()
    {
        BeginRun(Area.Savannah);
        // The same zone object is asked before and after, with no new world built between.
        var next = Track.currentWorld!.activeZones[1];
        string before = next.title;
        Texts.Language = "ko";
        Assert.NotEqual(before, next.title);
    }
}
