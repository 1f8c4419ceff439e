using static Trovano.PVPRecordUtils;

namespace Trovano;

/// <summary>Lets the rivals ride once more what they once rode, each on the clock of this race.</summary>
[Order(-45)]
public sealed class PVPPlaybackController : Component
{
    /// <summary>One sees through rivals, so that nobody hides the way.</summary>
    const float Opacity = 0.55f;

    /// <summary>Nobody looks closely at a ghost: the simpler form does, and no shadow.</summary>
    public static void MakeSeeThrough(MeshRenderer body) => (body.Alpha, body.CastsShadow, body.Mesh) = (Opacity, false, body.FarMesh ?? body.Mesh);

    public readonly List<PVPPlayerController> playerCtrls = [];
    readonly Dictionary<string, Stack<PVPSteed>> resting = [];
    public int startTime = -1;

    public void LoadPlayback(PVPRecordData record)
    {
        var rider = PVPPlayer.Build(record.skinInfo);
        Object.Add(rider.Object);
        playerCtrls.Add(new(record, rider, this));
    }

    public void Begin()
    {
        startTime = FloatFixed((float)Time.Now);
        foreach (var ghost in playerCtrls) ghost.rider.Object.On = true;
        OnUpdate();
    }

    public override void OnUpdate()
    {
        if (startTime < 0) return;
        int time = FloatFixed((float)Time.Now) - startTime;
        foreach (var ghost in playerCtrls) ghost.UpdateRecord(time);
    }

    public PVPSteed? Take(string id)
    {
        if (resting.TryGetValue(id, out var waiting) && waiting.TryPop(out var steed))
        {
            steed.Object.On = true;
            return steed;
        }
        steed = PVPSteed.Build(id);
        if (steed is not null) Object.Add(steed.Object);
        return steed;
    }

    public void Return(string id, PVPSteed steed)
    {
        steed.Object.On = false;
        if (!resting.TryGetValue(id, out var waiting)) resting[id] = waiting = [];
        waiting.Push(steed);
    }

    public void ClearPlayback()
    {
        startTime = -1;
        foreach (var child in Object.Children) child.Destroy();
        playerCtrls.Clear();
        resting.Clear();
    }
}
