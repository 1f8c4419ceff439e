/*
 * For each track that PVPSceneData lists, checks that its recorded rides cover the lanes and that
 * GhostTrial brings each ghost to within GhostTrial.Near of the distance its ride recorded; strays
 * are gathered and reported together.
 */
namespace Game.Tests.Pvp;

public class RideTests : RacingGame
{
    [Fact]
    public void Each_lane_has_several_rides_and_every_ghost_falls_where_its_rider_fell()
    {
        EnterTheZoo();
        ZooAirshipManager.Instance.UnloadAirship();
        var strays = new List<string>();
        foreach (var scene in PVPSceneData.ReadAll())
        {
            PVPRecordData[] rides = [.. RivalBook.Read(scene.Name).Select(static ride => PVPRecordUtils.Read(ride.File)!)];
            for (int lane = 0; lane < RivalBook.Lanes; lane++)
                if (rides.Count(ride => ride.trackIndex == lane) is < RivalBook.FewestInALane and var few)
                    strays.Add($"{scene.name} has {few} rides on lane {lane}; {RivalBook.Command(scene)} rides them anew");
            float[] misses = GhostTrial.Misses(rides);
            // The comparison is negated so that a miss that is not a number counts as a stray too.
            for (int i = 0; i < rides.Length; i++)
                if (!(MathF.Abs(misses[i]) <= GhostTrial.Near)) strays.Add($"{scene.name}, ride {i + 1}: {misses[i]:0.0} metres from {rides[i].distance}");
        }
        Assert.True(strays.Count == 0, string.Join('\n', strays));
    }
}
