using System.Runtime.InteropServices;
using static Trovano.PVPRecordUtils;

namespace Trovano;

/// <summary>
/// Records a race while it is ridden: what the rider does, and all that happens to the animals below him. It writes in nearly every frame,
/// so its lists are made large enough before the race begins.
/// </summary>
[Order(90)]
public sealed partial class PVPRecordController : Component
{
    const int MERGE_MILLESECONDS = 50;

    /// <summary>In milliseconds: how long before and after the ride on it an animal is recorded, so that its ghost can come and go.</summary>
    internal const int SeenBefore = 3000, SeenAfter = 1500;

    /// <summary>
    /// In metres and degrees, for dead reckoning: a ghost goes straight on from its last sample, and needs a new one where it would
    /// stray this far from the recorded way.
    /// </summary>
    const float StraysBy = 0.15f, TurnsBy = 4;

    const int UsualHerd = 40, UsualSamples = 256;

    readonly Dictionary<Animal, PVPAnimalRecordData> known = new(UsualHerd);
    readonly Stack<PVPAnimalRecordData> spare = new(UsualHerd);
    bool hasBegun;

    /// <summary>The race that is being ridden, or the last one.</summary>
    public PVPRecordData? data { get; private set; }

    static int Now => FloatFixed((float)Time.Now);

    public void StartRecord(string sceneName, int trackIndex)
    {
        known.Clear();
        spare.Clear();
        sortedResult = [];
        hasBegun = false;
        var user = PVPManager.Instance.userData;
        data = new()
        {
            version = GetVersion(),
            sceneName = sceneName,
            trackIndex = trackIndex,
            playerName = user.playerName,
            avatar = user.avatar,
            skinInfo = PVPPlayer.GetSkinInfo()
        };
        data.animalData.EnsureCapacity(UsualHerd);
        data.playerData.moveData.EnsureCapacity(16 * UsualSamples);
        data.playerData.animData.EnsureCapacity(4 * UsualSamples);
        while (spare.Count < UsualHerd) spare.Push(WithRoom());
        if (Player.Instance.steed.Live is { } steed) AnimalAdd(steed);
    }

    static PVPAnimalRecordData WithRoom()
    {
        var entry = new PVPAnimalRecordData();
        entry.moveData.EnsureCapacity(UsualSamples);
        entry.animData.EnsureCapacity(UsualSamples / 4);
        entry.animValue.EnsureCapacity(16);
        return entry;
    }

    /// <summary>A new sample is only made after a while. Until then the last one is written over, and keeps its time.</summary>
    static bool IsNew(int last, bool forceNew) => Now != last && (forceNew || Now - last >= MERGE_MILLESECONDS);

    public void PlayerUpdate(bool forceNew)
    {
        var rider = Player.Instance;
        if (data is null || rider.state == PlayerState.waitingForStart) return;
        var samples = data.playerData.moveData;
        if (samples is [.., { state: PlayerState.crashed }])
        {
            data.wasRevived |= rider.state != PlayerState.crashed;
            return;
        }
        if (samples.Count == 0 || IsNew(samples[^1].actionTime, forceNew)) samples.Add(new() { actionTime = Now });
        ref var sample = ref CollectionsMarshal.AsSpan(samples)[^1];
        (sample.yVelocity, sample.jumpSpeed, sample.state) = (FloatFixed(rider.yVelocity), FloatFixed(rider.jumpSpeed), rider.state);
        if (rider.steed.Live is { } steed)
        {
            // When the player rides again, his animal is only made once the track is ready, and nothing else reports it.
            if (!known.ContainsKey(steed)) AnimalAdd(steed);
            AnimalUpdate(steed, true);
        }
        if (hasBegun) return;
        hasBegun = true;
        foreach (var animal in known.Keys.ToArray()) AnimalUpdate(animal, true);
        TakePicture(rider.Position);
    }

    public void AnimalAdd(Animal animal)
    {
        if (data is null || HasResult || animal.isPvpAnimal) return;
        // Animals come from a pool, so one that crashed before counts as a new one.
        var entry = known[animal] = spare.TryPop(out var free) ? free : WithRoom();
        (entry.animal, entry.animalId) = (animal, animal.animalVariantMeta?.id ?? "");
        data.animalData.Add(entry);
        AnimalUpdate(animal, true);
    }

    public void AnimalUpdate(Animal animal, bool forceNew)
    {
        if (!known.TryGetValue(animal, out var entry) || entry.moveData is [.., { state: AnimalState.crashed }]) return;
        bool wasRidden = entry.moveData is [.., { state: AnimalState.ridden }];
        bool isNew = entry.moveData.Count == 0 || IsNew(entry.moveData[^1].actionTime, forceNew);
        if (isNew) entry.moveData.Add(new() { actionTime = Now });
        ref var sample = ref CollectionsMarshal.AsSpan(entry.moveData)[^1];
        // A sample that is written over keeps its time, so it must keep its place as well. Otherwise the ghost would be ahead of itself.
        if (isNew || sample.actionTime == Now) sample.position = Vector3Fixed(animal.Position);
        (sample.direction, sample.speed, sample.state) = (Vector3Fixed(animal.Object.Euler), FloatFixed(animal.speed), animal.state);
        if (wasRidden && animal.state is AnimalState.running or AnimalState.idle) LetGo(animal, entry);
        else if (animal.state == AnimalState.waitingForRecycle) Forget(animal, entry);
    }

    /// <summary>
    /// A ghost can land on an animal only once. So an animal that the rider has left is recorded as a new one, in case he comes back to it.
    /// </summary>
    void LetGo(Animal animal, PVPAnimalRecordData entry)
    {
        var last = entry.moveData[^1];
        var way = Vector3.Transform(Vector3.UnitZ, animal.Object.Rotation) * animal.speed * ToFloat(SeenAfter);
        entry.moveData.Add(last with { actionTime = Now + SeenAfter, position = Vector3Fixed(animal.Position + way), state = AnimalState.waitingForRecycle });
        entry.animal = null;
        AnimalAdd(animal);
    }

    void Forget(Animal animal, PVPAnimalRecordData entry)
    {
        known.Remove(animal);
        entry.animal = null;
        if (!RecordThinning.IsUseless(entry)) return;
        data!.animalData.Remove(entry);
        entry.moveData.Clear();
        entry.animData.Clear();
        entry.animValue.Clear();
        spare.Push(entry);
    }

    public override void OnAfterUpdate()
    {
        if (data is null || Player.Instance.steed.Live is not { state: AnimalState.ridden or AnimalState.falling } steed
            || !known.TryGetValue(steed, out var entry) || entry.moveData.Count == 0) return;
        var last = entry.moveData[^1];
        float seconds = ToFloat(Now - last.actionTime);
        if (seconds * 1000 < MERGE_MILLESECONDS) return;
        var expected = ToVector3(last.position)
            + Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(0, ToFloat(last.direction.y), 0)) * ToFloat(last.speed) * seconds;
        if (Vector3.Distance(expected, steed.Position) > StraysBy || MathF.Abs(Angles.Difference(ToFloat(last.direction.y), steed.Object.Euler.Y)) > TurnsBy)
            AnimalUpdate(steed, true);
    }
}
