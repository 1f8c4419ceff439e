namespace Trovano;

/// <summary>Lets the ghosts of some rides ride to their end, all at once and without a track, and measures where they fall.</summary>
static class GhostTrial
{
    const float Leap = 0.1f, Step = 1 / 60f, BeforeAFall = 1, Late = 10;

    /// <summary>In metres. If a ghost falls farther than this from where its rider fell, it seems to stumble over nothing.</summary>
    public const float Near = 2;

    /// <summary>How many metres each ghost misses the place by; NaN if it never falls.</summary>
    public static float[] Misses(IReadOnlyList<PVPRecordData> rides)
    {
        var ghosts = PVPManager.Instance.playback!;
        ghosts.ClearPlayback();
        foreach (var ride in rides) ghosts.LoadPlayback(ride);
        ghosts.StartPlayback(waitForLanding: false);
        double[] ends = [.. rides.Select(static ride => ride.playerData.moveData[^1].actionTime / 1000.0)];
        float[] misses = [.. rides.Select(static _ => float.NaN)];
        for (double now = 0; rides.Count > 0 && now < ends.Max() + Late && misses.Any(float.IsNaN); now = ghosts.currentUpdateTime / 1000.0)
        {
            Loop.Frame(ends.Any(end => end > now - Step && end < now + BeforeAFall) ? Step : Leap);
            for (int i = 0; i < misses.Length; i++)
                if (float.IsNaN(misses[i]) && ghosts.GetPlayer(i) is { state: PlayerState.crashed } fallen) misses[i] = fallen.Position.Z - rides[i].distance;
        }
        ghosts.ClearPlayback();
        return misses;
    }
}
