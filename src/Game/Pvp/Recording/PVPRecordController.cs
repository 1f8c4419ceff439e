using static Trovano.PVPRecordUtils;

namespace Trovano;

/// <summary>Writes down a race while it is ridden: what the rider does, and all that happens to the animals below him.</summary>
[Order(90)]
public sealed class PVPRecordController : Component
{
    const int MERGE_MILLESECONDS = 50;

    /// <summary>A ghost goes straight on from its last sample. Where that would lead it so far from the way that was ridden, it needs another.</summary>
    const float StraysBy = 0.15f, TurnsBy = 4;

    readonly Dictionary<Animal, PVPAnimalRecordData> known = [];

    public PVPRecordData? data;

    static int Now => FloatFixed((float)Time.Now);

    public void StartRecord(string sceneName, int trackIndex)
    {
        known.Clear();
        data = new() { version = 100, sceneName = sceneName, trackIndex = trackIndex };
        if (Player.Instance.steed.Live is { } steed) AnimalAdd(steed);
    }

    public void PlayerUpdate(bool forceNew)
    {
        var rider = Player.Instance;
        if (data is null || rider.state == PlayerState.waitingForStart) return;
        var samples = data.playerData.moveData;
        if (samples is [.., { state: PlayerState.crashed }]) return;
        if (samples.Count == 0 || IsNew(samples[^1].actionTime, forceNew)) samples.Add(new() { actionTime = Now });
        var sample = samples[^1];
        (sample.yVelocity, sample.jumpSpeed, sample.state) = (FloatFixed(rider.yVelocity), FloatFixed(rider.jumpSpeed), rider.state);
        if (rider.steed.Live is { } steed)
        {
            // After "again" it is made only once the world stands, and nobody else tells of it.
            if (!known.ContainsKey(steed)) AnimalAdd(steed);
            AnimalUpdate(steed, true);
        }
        if (samples.Count > 1) return;
        foreach (var animal in known.Keys.ToArray()) AnimalUpdate(animal, true);
    }

    static bool IsNew(int last, bool forceNew) => Now != last && (forceNew || Now - last >= MERGE_MILLESECONDS);

    public void AnimalAdd(Animal animal)
    {
        // An animal comes from a pool: one that crashed before is another one now.
        if (data is null || animal.isPvpAnimal) return;
        var entry = known[animal] = new() { animal = animal, animalId = animal.animalVariantMeta?.id ?? "" };
        data.animalData.Add(entry);
        AnimalUpdate(animal, true);
    }

    public void AnimalUpdate(Animal animal, bool forceNew)
    {
        if (!known.TryGetValue(animal, out var entry) || entry.moveData is [.., { state: AnimalState.crashed }]) return;
        bool wasRidden = entry.moveData is [.., { state: AnimalState.ridden }];
        bool isNew = entry.moveData.Count == 0 || IsNew(entry.moveData[^1].actionTime, forceNew);
        if (isNew) entry.moveData.Add(new() { actionTime = Now });
        var sample = entry.moveData[^1];
        // A sample that is written over keeps its time, and with it its place: else the ghost would be ahead of itself.
        if (isNew || sample.actionTime == Now) sample.position = Vector3Fixed(animal.Position);
        (sample.direction, sample.speed, sample.state) = (Vector3Fixed(animal.Object.Euler), FloatFixed(animal.speed), animal.state);
        if (wasRidden && animal.state is AnimalState.running or AnimalState.idle)
        {
            // Ghosts land on no animal twice, so whoever was left goes on as another one, in case the rider comes back to it.
            var way = Vector3.Transform(Vector3.UnitZ, animal.Object.Rotation) * animal.speed * ToFloat(SeenAfter);
            entry.moveData.Add(new()
            {
                actionTime = Now + SeenAfter, position = Vector3Fixed(animal.Position + way), direction = sample.direction, speed = sample.speed, state = AnimalState.waitingForRecycle,
            });
            entry.animal = null;
            AnimalAdd(animal);
            return;
        }
        if (animal.state != AnimalState.waitingForRecycle) return;
        known.Remove(animal);
        entry.animal = null;
        if (IsUseless(entry)) data!.animalData.Remove(entry);
    }

    static bool IsUseless(PVPAnimalRecordData entry) => entry.moveData.TrueForAll(static sample =>
        sample.state is AnimalState.running or AnimalState.waitingForRecycle or AnimalState.idle or AnimalState.knockback or AnimalState.ignoreAll);

    public override void OnAfterUpdate()
    {
        if (data is null || Player.Instance.steed.Live is not { state: AnimalState.ridden or AnimalState.falling } steed
            || !known.TryGetValue(steed, out var entry) || entry.moveData.Count == 0) return;
        var last = entry.moveData[^1];
        float seconds = ToFloat(Now - last.actionTime);
        if (seconds * 1000 < MERGE_MILLESECONDS) return;
        var expected = ToVector3(last.position) + Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(0, ToFloat(last.direction.y), 0)) * ToFloat(last.speed) * seconds;
        if (Vector3.Distance(expected, steed.Position) > StraysBy || MathF.Abs(Angles.Difference(ToFloat(last.direction.y), steed.Object.Euler.Y)) > TurnsBy)
            AnimalUpdate(steed, true);
    }

    public void PlayerAnim(string param, string value)
    {
        if (data is not null) Add(data.playerData.animData, data.playerData.animValue, param, value);
    }

    public void AnimalAnim(Animal animal, string param, string value)
    {
        if (known.TryGetValue(animal, out var entry)) Add(entry.animData, entry.animValue, param, value);
    }

    /// <summary>The game tells it in nearly every frame. For the feet of a ghost it is enough now and then.</summary>
    public void AnimalPace(Animal animal, string param, float value)
    {
        if (!known.TryGetValue(animal, out var entry)) return;
        var last = entry.paces.GetValueOrDefault(param, (Time: int.MinValue / 2, Value: float.NaN));
        if (value == last.Value || !IsAtRest(value) && Now - last.Time < PaceApart) return;
        entry.paces[param] = (Now, value);
        Add(entry.animData, entry.animValue, param, $"I{FloatFixed(value)}");
    }

    /// <summary>Nobody tells it again afterwards: a ghost would stay half rolled up.</summary>
    static bool IsAtRest(float value) => value is 0 or 1;

    static void Add(List<PVPAnimData> events, Dictionary<string, string> values, string param, string value)
    {
        if (value != "T")
        {
            if (values.GetValueOrDefault(param) == value) return;
            values[param] = value;
        }
        events.Add(new() { actionTime = Now, param = param, value = value });
    }

    public PVPRecordData? StopRecord()
    {
        if (data is not { playerData.moveData.Count: > 1 } record) return null;
        record.distance = GM.Instance.RunMetres;
        Optimise(record);
        return record;
    }

    static void Optimise(PVPRecordData record)
    {
        record.animalData.RemoveAll(IsUseless);
        bool landed = false;
        record.playerData.moveData.RemoveAll(sample =>
        {
            landed |= sample.state == PlayerState.landing;
            return landed && sample.state == PlayerState.riding;
        });
        int start = record.playerData.moveData[0].actionTime;
        foreach (var sample in record.playerData.moveData) sample.actionTime -= start;
        foreach (var told in record.playerData.animData) told.actionTime -= start;
        foreach (var entry in record.animalData)
        {
            foreach (var sample in entry.moveData) sample.actionTime -= start;
            foreach (var told in entry.animData) told.actionTime -= start;
            entry.moveData.RemoveRange(0, Math.Max(0, entry.moveData.FindLastIndex(static sample => sample.actionTime < 0)));
            entry.animData.RemoveRange(0, Math.Max(0, entry.animData.FindLastIndex(static told => told.actionTime < 0)));
            Thin(entry);
        }
        // Ghosts bring their animals out in this order, and wait for the first that is not due. The first steed comes first.
        record.animalData = [.. record.animalData.OrderBy(static entry => entry.moveData.Exists(static s => s.actionTime <= 0 && s.state == AnimalState.ridden) ? int.MinValue : entry.moveData[0].actionTime)];
    }

    /// <summary>A ghost shows an animal a few seconds before it is ridden, and until it has run out of sight.</summary>
    const int SeenBefore = 3000, SeenAfter = 1500, PaceApart = 250;

    const float Unseen = 0.2f, UnseenTurn = 6, UnseenPace = 0.2f;

    /// <summary>
    /// Every change of speed was written down, many times a second. What a ghost would do by itself between the samples that stay is not kept.
    /// </summary>
    static void Thin(PVPAnimalRecordData entry)
    {
        var way = entry.moveData;
        int ridden = way.FindIndex(static s => s.state == AnimalState.ridden);
        if (ridden < 0)
        {
            // No ghost shows it: it only tells that somebody was run over.
            way.RemoveRange(1, Math.Max(0, way.Count - 2));
            entry.animData.Clear();
            return;
        }
        int from = way[ridden].actionTime - SeenBefore;
        way.RemoveRange(0, Math.Max(0, way.FindLastIndex(s => s.actionTime <= from)));
        int left = way.FindLastIndex(static s => s.state == AnimalState.ridden);
        // On a straight way there may be no sample for a while: it is ridden until the next one says otherwise.
        int until = way[Math.Min(left + 1, way.Count - 1)].actionTime + SeenAfter, end = way.FindIndex(left, s => s.actionTime > until);
        if (end >= 0)
        {
            way[end].state = AnimalState.waitingForRecycle;
            way.RemoveRange(end + 1, way.Count - end - 1);
        }
        var kept = new List<PVPAnimalMoveData> { way[0] };
        for (int i = 0, next; i < way.Count - 1; i = next)
        {
            next = i + 1;
            while (next + 1 < way.Count && next - i < 64 && way[next].state == way[i].state && way[next + 1].state == way[i].state && Fits(way, i, next + 1)) next++;
            kept.Add(way[next]);
        }
        entry.moveData = kept;
        entry.animData.RemoveAll(told => told.actionTime < from || end >= 0 && told.actionTime > until);
        var paces = new Dictionary<string, (float Value, int Time)>();
        entry.animData.RemoveAll(told =>
        {
            if (!told.IsInt) return false;
            float now = ToFloat(told.GetInt());
            var (pace, time) = paces.GetValueOrDefault(told.param, (0, int.MinValue / 2));
            if (now == pace || !IsAtRest(now) && (told.actionTime - time < PaceApart || MathF.Abs(now - pace) <= UnseenPace * MathF.Max(pace, 0.1f))) return true;
            paces[told.param] = (now, told.actionTime);
            return false;
        });
    }

    /// <summary>Whether the straight way from one sample to another passes all that lie between.</summary>
    static bool Fits(List<PVPAnimalMoveData> way, int from, int to)
    {
        var (a, b) = (way[from], way[to]);
        float length = MathF.Max(1, b.actionTime - a.actionTime);
        for (int i = from + 1; i < to; i++)
        {
            float share = (way[i].actionTime - a.actionTime) / length;
            if (Vector3.Distance(Vector3.Lerp(ToVector3(a.position), ToVector3(b.position), share), ToVector3(way[i].position)) > Unseen) return false;
            float yaw = ToFloat(a.direction.y), turn = Angles.Difference(yaw, ToFloat(b.direction.y));
            if (MathF.Abs(Angles.Difference(yaw + turn * share, ToFloat(way[i].direction.y))) > UnseenTurn) return false;
        }
        return true;
    }
}
