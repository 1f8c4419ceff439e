namespace Trovano;

/// <summary>One rival: his rider, and those of his animals that are about.</summary>
public sealed class PVPPlayerController
{
    public readonly PVPRecordData record;
    public readonly PVPPlayer rider;
    readonly PVPPlaybackController pool;
    readonly List<PVPSteed> about = [];
    readonly HashSet<PVPSteed> left = [];
    readonly bool[] came;
    int sample = -1, told;

    public PVPPlayerController(PVPRecordData record, PVPPlayer rider, PVPPlaybackController pool)
    {
        (this.record, this.rider, this.pool) = (record, rider, pool);
        came = new bool[record.animalData.Count];
        foreach (var entry in record.animalData)
            entry.riddenTime = entry.moveData.Find(static s => s.state == AnimalState.ridden)?.actionTime ?? -1;
    }

    public void UpdateRecord(int time)
    {
        BringOut(time);
        for (int i = about.Count - 1; i >= 0; i--)
            if (!about[i].MoveTo(time))
            {
                // It comes again as another animal, on which one may land.
                left.Remove(about[i]);
                pool.Return(about[i].entry!.animalId, about[i]);
                about.RemoveAt(i);
            }
        MoveRider(time);
    }

    void BringOut(int time)
    {
        for (int i = 0; i < came.Length; i++)
        {
            var entry = record.animalData[i];
            if (came[i] || entry.moveData.Count == 0 || i > 0 && time >= 1 && entry.riddenTime < time) continue;
            if (entry.moveData[0].actionTime > time && !(i == 0 && time <= 0)) break;
            came[i] = true;
            if (pool.Take(entry.animalId) is not { } steed) continue;
            steed.Begin(entry);
            about.Add(steed);
        }
    }

    void MoveRider(int time)
    {
        var samples = record.playerData.moveData;
        bool due = false;
        while (sample + 1 < samples.Count && samples[sample + 1].actionTime <= time)
        {
            sample++;
            due = true;
        }
        if (due) Apply(samples[sample]);
        var events = record.playerData.animData;
        for (; told < events.Count && events[told].actionTime <= time; told++)
            if (events[told].actionTime >= 0) PVPPlayer.Tell(rider.anim, events[told]);
    }

    void Apply(PVPPlayerMoveData now)
    {
        switch (now.state)
        {
            case PlayerState.riding when now.actionTime < 1:
                rider.Ride(Target(now.actionTime));
                break;
            case PlayerState.flying:
                float heading = Heading();
                if (rider.steed is { } from && about.Contains(from)) left.Add(from);
                rider.Flying(PVPRecordUtils.ToFloat(now.yVelocity), PVPRecordUtils.ToFloat(now.jumpSpeed), heading);
                break;
            case PlayerState.landing:
                rider.StopRoutines();
                rider.Run(rider.LandingSequence(Target(now.actionTime)));
                break;
            case PlayerState.crashed:
                rider.state = PlayerState.crashed;
                break;
        }
    }

    /// <summary>A sample holds no heading. Whoever leaps flies to where he will land.</summary>
    float Heading()
    {
        var samples = record.playerData.moveData;
        if (sample + 1 < samples.Count && samples[sample + 1] is { state: PlayerState.landing, actionTime: var landing }
            && record.animalData.Where(entry => entry.riddenTime >= landing).MinBy(static entry => entry.riddenTime) is { } next
            && next.moveData.FindLast(s => s.actionTime <= landing) is { } seen)
        {
            var way = PVPRecordUtils.ToVector3(seen.position) - rider.Position;
            way.Z += PVPRecordUtils.ToFloat(seen.speed) * PVPRecordUtils.ToFloat(landing - seen.actionTime);
            if (way.Z > 1) return MathF.Atan2(way.X, way.Z) * Angles.ToDegrees;
        }
        return rider.Object.Euler.Y;
    }

    PVPSteed? Target(int time)
    {
        PVPSteed? best = null;
        foreach (var steed in about)
        {
            if (left.Contains(steed) || steed.entry!.riddenTime < 0) continue;
            if (time >= 1 && steed.entry.riddenTime < time) continue;
            if (best is null || steed.entry.riddenTime < best.entry!.riddenTime) best = steed;
        }
        return best;
    }
}
