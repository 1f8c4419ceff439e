using static Trovano.PVPRecordUtils;

namespace Trovano;

/// <summary>Leaves of a race only what its ghost needs: what it would do by itself between the samples that stay is not kept.</summary>
static class RecordThinning
{
    const float Unseen = 0.2f, UnseenTurn = 6, UnseenPace = 0.2f;
    const int LongestGap = 64;

    /// <summary>It was only passed by.</summary>
    public static bool IsUseless(PVPAnimalRecordData entry)
    {
        foreach (var sample in entry.moveData)
            if (sample.state is not (AnimalState.running or AnimalState.waitingForRecycle or AnimalState.idle or AnimalState.knockback or AnimalState.ignoreAll)) return false;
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
        // Ghosts bring their animals out in this order, and wait for the first that is not due. The first steed comes first.
        record.animalData = [.. record.animalData.OrderBy(static entry => entry.moveData.Exists(static s => s.actionTime <= 0 && s.state == AnimalState.ridden)
            ? int.MinValue
            : entry.moveData[0].actionTime)];
    }

    /// <summary>From the first landing on, riding is what follows a landing anyway.</summary>
    internal static void ForgetRiding(List<PVPPlayerMoveData> rider)
    {
        bool landed = false;
        rider.RemoveAll(sample =>
        {
            landed |= sample.state == PlayerState.landing;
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

    /// <summary>The race begins at 0. Of what was before, the last sample tells how it began.</summary>
    internal static void Rebase(PVPAnimalRecordData entry, int start)
    {
        for (int i = 0; i < entry.moveData.Count; i++) entry.moveData[i] = entry.moveData[i] with { actionTime = entry.moveData[i].actionTime - start };
        Shift(entry.animData, start);
        entry.moveData.RemoveRange(0, Math.Max(0, entry.moveData.FindLastIndex(static sample => sample.actionTime < 0)));
        entry.animData.RemoveRange(0, Math.Max(0, entry.animData.FindLastIndex(static told => told.actionTime < 0)));
    }

    /// <summary>No ghost shows it: it only tells that somebody was run over.</summary>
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
        // On a straight way there may be no sample for a while: it is ridden until the next one says otherwise.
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
            while (next + 1 < way.Count && next - i < LongestGap && way[next].state == way[i].state && way[next + 1].state == way[i].state && Fits(way, i, next + 1)) next++;
            kept.Add(way[next]);
        }
        return kept;
    }

    /// <summary>Whether the straight way from one sample to another passes all that lie between.</summary>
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
