namespace Game.Tests.Pvp;

public class RideTests : RacingGame
{
    const float Leap = 0.1f, Step = 1 / 60f, Near = 2;

    [Fact]
    public void Every_ghost_falls_where_its_rider_fell()
    {
        EnterTheZoo();
        ZooAirshipManager.Instance.UnloadAirship();
        var strays = new List<string>();
        foreach (var scene in PVPSceneData.ReadAll())
        {
            var ghosts = Races.playback!;
            ghosts.ClearPlayback();
            foreach (var ride in RivalBook.Read(scene.Name)) ghosts.LoadPlayback(PVPRecordUtils.Read(ride.File));
            ghosts.StartPlayback(waitForLanding: false);
            double[] ends = [.. ghosts.records.Select(static ride => ride.playerData.moveData[^1].actionTime / 1000.0)];
            var fell = new bool[ends.Length];
            while (fell.Contains(false))
            {
                double now = ghosts.currentUpdateTime / 1000.0;
                Loop.Frame(ends.Any(end => end > now - Step && end < now + 2 * Leap) ? Step : Leap);
                for (int i = 0; i < fell.Length; i++)
                {
                    if (fell[i] || ghosts.GetPlayer(i)!.state != PlayerState.crashed) continue;
                    fell[i] = true;
                    float away = ghosts.GetPlayer(i)!.Position.Z - ghosts.records[i].distance;
                    if (MathF.Abs(away) > Near) strays.Add($"{scene.name}, ride {i + 1}: {away:0.0} metres from {ghosts.records[i].distance}");
                }
                Assert.True(now < ends.Max() + 10, $"{scene.name}: ghosts ride on and on");
            }
        }
        Assert.True(strays.Count == 0, string.Join('\n', strays));
    }
}
