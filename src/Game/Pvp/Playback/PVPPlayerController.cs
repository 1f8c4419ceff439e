using static Trovano.PVPRecordUtils;

namespace Trovano;

/// <summary>One rival: his rider, and those of his animals that are on the track now.</summary>
public sealed class PVPPlayerController
{
    public readonly PVPRecordData record;
    public readonly PVPPlayer player;
    readonly PVPPlaybackController pvpPool;
    readonly List<PVPSteed> about = new(8), left = new(8);
    readonly bool[] came;
    int sample = -1, told;

    public PVPPlayerController(PVPRecordData record, PVPPlayer player, PVPPlaybackController pool)
    {
        (this.record, this.player, pvpPool) = (record, player, pool);
        came = new bool[record.animalData.Count];
        foreach (var entry in record.animalData)
            entry.riddenTime = entry.moveData.FindIndex(static s => s.state == AnimalState.ridden) is >= 0 and var ridden
                ? Math.Max(0, entry.moveData[ridden].actionTime) : -1;
    }

    /// <summary>The rider drops from the sky with all others, on the animal that he begins on.</summary>
    public void StartRunLanding(float seconds)
    {
        BringOut(0);
        player.Ride(Target(0));
        player.Object.On = true;
        player.Run(player.StartRunLanding(seconds));
    }

    public void UpdateRecord(int time)
    {
        player.Object.On = true;
        BringOut(time);
        for (int i = about.Count - 1; i >= 0; i--)
        {
            if (about[i].MoveTo(time)) continue;
            // From the pool it comes back as another animal, which the rider has not left yet.
            left.Remove(about[i]);
            pvpPool.RecycleAnimal(about[i].Entry!.animalId, about[i]);
            about.RemoveAt(i);
        }
        MoveRider(time);
    }

    /// <summary>
    /// Puts the animals on the track whose time has come; the recording has them in that order. Those that were ridden
    /// earlier, or never will be, stay away.
    /// </summary>
    void BringOut(int time)
    {
        for (int i = 0; i < came.Length; i++)
        {
            var entry = record.animalData[i];
            if (came[i] || entry.moveData.Count == 0 || i > 0 && entry.riddenTime < Math.Max(0, time)) continue;
            if (entry.moveData[0].actionTime > time && !(i == 0 && time <= 0)) break;
            came[i] = true;
            if (pvpPool.SpawnAnimal(entry.animalId) is not { } steed) continue;
            steed.Begin(entry, record.trackIndex);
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
            if (events[told].actionTime >= 0) PVPPlayer.Tell(player.anim, events[told]);
    }

    void Apply(in PVPPlayerMoveData now)
    {
        switch (now.state)
        {
            case PlayerState.riding when now.actionTime < 1 || player.state == PlayerState.flying:
                player.Ride(Target(now.actionTime));
                break;
            case PlayerState.flying:
                float heading = Heading();
                if (player.steed is { } from && about.Contains(from) && !left.Contains(from)) left.Add(from);
                player.Flying(ToFloat(now.yVelocity), ToFloat(now.jumpSpeed), heading);
                break;
            case PlayerState.landing:
                player.StopRoutines();
                player.Run(player.LandingSequence(Target(now.actionTime)));
                break;
            case PlayerState.crashed:
                player.state = PlayerState.crashed;
                break;
        }
    }

    /// <summary>The recording has no direction for the rider. When he leaps, he flies towards the animal on which he will land.</summary>
    float Heading()
    {
        var samples = record.playerData.moveData;
        if (sample + 1 < samples.Count && samples[sample + 1] is { state: PlayerState.landing, actionTime: var landing } && RiddenNext(landing) is { } next)
        {
            int seen = next.moveData.Count - 1;
            while (seen > 0 && next.moveData[seen].actionTime > landing) seen--;
            var way = ToVector3(next.moveData[seen].position) - player.Position;
            way.Z += ToFloat(next.moveData[seen].speed) * ToFloat(landing - next.moveData[seen].actionTime);
            if (way.Z > 1) return MathF.Atan2(way.X, way.Z) * Angles.ToDegrees;
        }
        return player.Object.Euler.Y;
    }

    PVPAnimalRecordData? RiddenNext(int time)
    {
        PVPAnimalRecordData? next = null;
        foreach (var entry in record.animalData)
            if (entry.riddenTime >= time && (next is null || entry.riddenTime < next.riddenTime)) next = entry;
        return next;
    }

    /// <summary>The animal that he rides next after this moment, of those that he has not left yet.</summary>
    PVPSteed? Target(int time)
    {
        PVPSteed? best = null;
        foreach (var steed in about)
        {
            int ridden = steed.Entry!.riddenTime;
            if (ridden < 0 || time >= 1 && ridden < time || left.Contains(steed)) continue;
            if (best is null || ridden < best.Entry!.riddenTime) best = steed;
        }
        return best;
    }
}
