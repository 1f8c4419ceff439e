/*
 * Guards the game against races received as text, and gives developers a quick verdict on them.
 * PVPRecordUtils.Read hands each unpacked record to IsRideable and returns null if that refuses
 * it. IsRideable looks for nulls, bounds and order of time, through Told, InOrder and IsNear.
 * Oddity stands apart: it names the first strange thing it finds in a record as a short text.
 */
namespace Trovano;

/// <summary>Checks races that others have sent. Impossible numbers could send a ghost anywhere, or keep the game busy for ever.</summary>
static class RecordChecks
{
    const int MostAnimals = 400, MostSamples = 20_000, FarthestPlace = 20_000_000;

    /// <summary>
    /// The null checks come first, as the later conditions use what they have found. Places are in
    /// thousandths but the distance is in metres, hence the division: both may reach 20,000 metres.
    /// </summary>
    public static bool IsRideable(PVPRecordData record) =>
        record is { sceneName: not null, playerName: not null, avatar: not null, skinInfo: not null,
            playerData: { } rider, animalData: { Count: <= MostAnimals } animals }
        && record.distance is >= 0 and <= FarthestPlace / 1000 && record.trackIndex is >= 0 and < 4
        && InOrder(rider.moveData, static sample => sample.actionTime) && Told(rider.animData)
        && animals.TrueForAll(static animal => animal?.animalId is not null && InOrder(animal.moveData, static sample => sample.actionTime)
            && animal.moveData.TrueForAll(static sample => IsNear(sample.position)) && Told(animal.animData))
        && rider.moveData.Count + animals.Sum(static animal => animal.moveData.Count + animal.animData.Count) <= MostSamples;

    static bool Told(List<PVPAnimData>? events) => InOrder(events, static told => told.actionTime) && events!.TrueForAll(static told => told.param is not null);

    /// <summary>
    /// Widened to long because Math.Abs throws on int.MinValue, which a sent race may contain.
    /// </summary>
    static bool IsNear(Thousandths place) =>
        Math.Abs((long)place.x) <= FarthestPlace && Math.Abs((long)place.y) <= FarthestPlace && Math.Abs((long)place.z) <= FarthestPlace;

    /// <summary>
    /// Equal times are allowed, and so is an empty list. A null list fails, which is why Told may
    /// use its events afterwards without a check.
    /// </summary>
    static bool InOrder<T>(List<T>? samples, Func<T, int> time)
    {
        if (samples is null) return false;
        for (int i = 1; i < samples.Count; i++)
            if (time(samples[i]) < time(samples[i - 1])) return false;
        return true;
    }

    /// <summary>For developers who look through races that were sent. Empty for a normal race.</summary>
    public static string Oddity(PVPRecordData record)
    {
        const int farthestStart = 1_500_999, fastest = 100, withBonus = 213, mostBonus = 20;
        // The start is the first sample of the first animal, the end the last sample of the last
        // one.
        if (record.animalData is not [{ moveData: [var first, ..] }, ..] || record.animalData[^1].moveData is not [.., var last]) return "NoAnimalData";
        if (first.position.z > farthestStart) return $"ErrorOriginPosition_{first.position.z / 1000}";
        if (first.actionTime >= last.actionTime) return "ErrorTime";
        // Thousandths per millisecond are metres per second: 2,000,000 in 20,000 ms is 100, which
        // still passes. The check above rules out a division by zero.
        int speed = (last.position.z - first.position.z) / (last.actionTime - first.actionTime);
        return speed > fastest ? $"ErrorSpeed_{speed}" : record.version >= withBonus && record.bonusScore > mostBonus ? "ErrorBonus" : "";
    }
}
