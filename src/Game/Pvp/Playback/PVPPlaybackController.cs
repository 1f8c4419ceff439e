using static Trovano.PVPRecordUtils;

namespace Trovano;

/// <summary>Lets the rivals ride again what was recorded, on the clock of this race.</summary>
[Order(-45)]
public sealed class PVPPlaybackController : Component
{
    public readonly List<PVPPlayerController> playerCtrls = [];
    public readonly List<PVPRecordData> records = [];
    readonly Dictionary<string, Stack<PVPSteed>> animalPool = [];

    /// <summary>The game's time at the start, in milliseconds; below 0 while nobody rides.</summary>
    public int startTime { get; private set; } = -1;

    /// <summary>Milliseconds since the race began; below 0 before that.</summary>
    public int currentUpdateTime { get; private set; } = -1;

    public int GetRecordsCount() => records.Count;
    public PVPRecordData? GetRecord(int index) => records.ElementAtOrDefault(index);
    public PVPPlayer? GetPlayer(int index) => playerCtrls.ElementAtOrDefault(index)?.player;

    public void LoadPlayback(PVPRecordData? record)
    {
        if (record is null) return;
        var rider = PVPPlayer.Build(record);
        rider.Object.Name = "PVP_" + record.playerName;
        Object.Add(rider.Object);
        playerCtrls.Add(new(record, rider, this));
        records.Add(record);
    }

    public void LoadPlayback(string json)
    {
        if (json != "") LoadPlayback(Json.Read<PVPRecordData>(MapJson(json, saveData: false)));
    }

    public void LoadPlaybackFromPath(string path) => LoadPlayback(Files.ReadText(path) ?? "");

    /// <summary>The ghosts either drop from the sky together with the player, or start at once.</summary>
    public void StartPlayback(bool waitForLanding)
    {
        if (playerCtrls.Count == 0) return;
        if (!waitForLanding)
        {
            startTime = FloatFixed((float)Time.Now);
            OnUpdate();
            return;
        }
        foreach (var ghost in playerCtrls) ghost.StartRunLanding(Player.DropSeconds);
        Run(AfterTheDrop());
    }

    Steps AfterTheDrop()
    {
        yield return Seconds(Player.DropSeconds);
        StartPlayback(waitForLanding: false);
    }

    public void StopPlayback() => startTime = currentUpdateTime = -1;

    public override void OnUpdate()
    {
        if (startTime < 0) return;
        currentUpdateTime = FloatFixed((float)Time.Now) - startTime;
        foreach (var ghost in playerCtrls) ghost.UpdateRecord(currentUpdateTime);
    }

    /// <summary>Null for an animal that this game does not know.</summary>
    internal PVPSteed? SpawnAnimal(string variant)
    {
        if (animalPool.TryGetValue(variant, out var waiting) && waiting.TryPop(out var steed))
        {
            steed.Object.On = true;
            return steed;
        }
        steed = PVPSteed.Build(variant);
        if (steed is not null) Object.Add(steed.Object);
        return steed;
    }

    internal void RecycleAnimal(string variant, PVPSteed steed)
    {
        steed.Object.On = false;
        if (!animalPool.TryGetValue(variant, out var waiting)) animalPool[variant] = waiting = [];
        waiting.Push(steed);
    }

    /// <summary>Removes all rivals from the track, and their animals from the pool.</summary>
    public void ClearPlayback()
    {
        StopRoutines();
        StopPlayback();
        foreach (var child in Object.Children) child.Destroy();
        playerCtrls.Clear();
        records.Clear();
        animalPool.Clear();
    }
}
