using static Trovano.PVPRecordUtils;

namespace Trovano;

/// <summary>Removes from a recorded race what its ghost does not need, because it would do the same between the samples that are left.</summary>
static class RecordThinning
{
    const float Unseen = 0.2f, UnseenTurn = 6, UnseenPace = 0.2f;
    const int LongestGap = 64;

    /// <summary>True if the rider only passed the animal.</summary>
    public static bool IsUseless(PVPAnimalRecordData entry)
    {
        foreach (var sample in entry.moveData)
            if (sample.state is not (AnimalState.running or AnimalState.waitingForRecycle
                or AnimalState.idle or AnimalState.knockback or AnimalState.ignoreAll))
                return false;
        return true;
    }

    public static void Thin(PVPRecordData record)
    {
        record.animalData.RemoveAll(IsUseless);
        ForgetRiding(record.playerData.moveData);
        int start = record.playerData.moveData[0].actionTime;
        Shift(record.playerData.moveData, start);
        Shift(record.playerData.animData, start);
        foreach (var entry in record.animalData)
        {
            Rebase(entry, start);
            if (entry.moveData.Exists(static sample => sample.state == AnimalState.ridden)) ThinRidden(entry);
            else KeepOnlyThatItWasThere(entry);
        }
        // Ghosts bring out their animals in this order, and wait for the first that is not due yet. The animal that the rider begins on comes first.
        record.animalData = [.. record.animalData.OrderBy(static entry => entry.moveData.Exists(static s => s.actionTime <= 0 && s.state == AnimalState.ridden)
            ? int.MinValue
            : entry.moveData[0].actionTime)];
    }

    /// <summary>
    /// A landing is always followed by riding, so after the first landing the samples for riding are left out. Those after a flight stay: the rider
    /// has let go only to pause.
    /// </summary>
    internal static void ForgetRiding(List<PVPPlayerMoveData> rider)
    {
        bool landed = false;
        rider.RemoveAll(sample =>
        {
            if (sample.state != PlayerState.riding) landed = sample.state == PlayerState.landing;
            return landed && sample.state == PlayerState.riding;
        });
    }

    static void Shift(List<PVPPlayerMoveData> samples, int start)
    {
        for (int i = 0; i < samples.Count; i++) samples[i] = samples[i] with { actionTime = samples[i].actionTime - start };
    }

    static void Shift(List<PVPAnimData> events, int start)
    {
        for (int i = 0; i < events.Count; i++) events[i] = events[i] with { actionTime = events[i].actionTime - start };
    }

    /// <summary>Shifts all times so that the race begins at 0. Of the samples before that, only the last one stays.</summary>
    internal static void Rebase(PVPAnimalRecordData entry, int start)
    {
        for (int i = 0; i < entry.moveData.Count; i++) entry.moveData[i] = entry.moveData[i] with { actionTime = entry.moveData[i].actionTime - start };
        Shift(entry.animData, start);
        entry.moveData.RemoveRange(0, Math.Max(0, entry.moveData.FindLastIndex(static sample => sample.actionTime < 0)));
        entry.animData.RemoveRange(0, Math.Max(0, entry.animData.FindLastIndex(static told => told.actionTime < 0)));
    }

    /// <summary>No ghost shows this animal. It only tells that one was run over here.</summary>
    static void KeepOnlyThatItWasThere(PVPAnimalRecordData entry)
    {
        entry.moveData.RemoveRange(1, Math.Max(0, entry.moveData.Count - 2));
        entry.animData.Clear();
    }

    static void ThinRidden(PVPAnimalRecordData entry)
    {
        var way = entry.moveData;
        int from = way.Find(static s => s.state == AnimalState.ridden).actionTime - PVPRecordController.SeenBefore;
        way.RemoveRange(0, Math.Max(0, way.FindLastIndex(s => s.actionTime <= from)));
        int left = way.FindLastIndex(static s => s.state == AnimalState.ridden);
        // On a straight way there may be no sample for a while. Then the animal is still being ridden until the next one.
        int until = way[Math.Min(left + 1, way.Count - 1)].actionTime + PVPRecordController.SeenAfter, end = way.FindIndex(left, s => s.actionTime > until);
        if (end >= 0)
        {
            way[end] = way[end] with { state = AnimalState.waitingForRecycle };
            way.RemoveRange(end + 1, way.Count - end - 1);
        }
        entry.moveData = Straightened(way);
        entry.animData.RemoveAll(told => told.actionTime < from || end >= 0 && told.actionTime > until);
        ThinPaces(entry.animData);
    }

    static List<PVPAnimalMoveData> Straightened(List<PVPAnimalMoveData> way)
    {
        var kept = new List<PVPAnimalMoveData> { way[0] };
        for (int i = 0, next; i < way.Count - 1; i = next)
        {
            next = i + 1;
            while (next + 1 < way.Count && next - i < LongestGap && way[next].state == way[i].state
                && way[next + 1].state == way[i].state && Fits(way, i, next + 1))
                next++;
            kept.Add(way[next]);
        }
        return kept;
    }

    /// <summary>Whether the straight way between two samples comes close enough to all samples between them.</summary>
    static bool Fits(List<PVPAnimalMoveData> way, int from, int to)
    {
        var (a, b) = (way[from], way[to]);
        float length = MathF.Max(1, b.actionTime - a.actionTime), yaw = ToFloat(a.direction.y), turn = Angles.Difference(yaw, ToFloat(b.direction.y));
        for (int i = from + 1; i < to; i++)
        {
            float share = (way[i].actionTime - a.actionTime) / length;
            if (Vector3.Distance(Vector3.Lerp(ToVector3(a.position), ToVector3(b.position), share), ToVector3(way[i].position)) > Unseen
                || MathF.Abs(Angles.Difference(yaw + turn * share, ToFloat(way[i].direction.y))) > UnseenTurn) return false;
        }
        return true;
    }

    static void ThinPaces(List<PVPAnimData> events)
    {
        var paces = new Dictionary<string, (float Value, int Time)>();
        events.RemoveAll(told =>
        {
            if (!told.IsInt) return false;
            float now = ToFloat(told.GetInt());
            var (pace, time) = paces.GetValueOrDefault(told.param, (0, int.MinValue / 2));
            bool isNews = now != pace
                && (PVPRecordController.IsAtRest(now)
                    || told.actionTime - time >= PVPRecordController.PaceApart && MathF.Abs(now - pace) > UnseenPace * MathF.Max(pace, 0.1f));
            if (isNews) paces[told.param] = (now, told.actionTime);
            return !isNews;
        });
    }
}
