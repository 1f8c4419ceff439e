using System.Globalization;

namespace Trovano;

/// <summary>
/// A short number for all that lies on the first stretch of a race's track: one stone that moves by a hand's breadth changes it. This leads
/// the rider along the track, past everything that stands there.
/// </summary>
[Order(100)]
sealed class TrackPrint : Component
{
    /// <summary>In metres. Longer rides are not kept.</summary>
    public const int Metres = 2600;

    const float Step = 12;
    const uint Seed = 2166136261, Prime = 16777619;

    readonly List<Collider> bodies = [];
    readonly List<Rising> growing = [];
    float laid = float.MinValue;
    uint sum;

    public int Things { get; private set; }
    public bool IsWhole => laid >= Metres;
    public string Text => sum.ToString("x8", CultureInfo.InvariantCulture);

    /// <summary>How many metres beside the track's middle the rider goes. This must not change the result.</summary>
    public float Aside;

    /// <summary>Called with each thing that was counted, to find out which stone has moved.</summary>
    public Action<string>? Told;

    public override void OnAfterUpdate()
    {
        if (IsWhole || GM.Instance.gameState != GameState.Game || Player.Instance.steed.Live is not { } steed) return;
        foreach (var block in LevelSpawner.Instance.currentBlocks)
        {
            if (block.finalZPositon <= laid) continue;
            laid = block.finalZPositon;
            Add(block);
        }
        steed.Enabled = steed.frontCollider!.Object.On = false;
        float z = steed.Position.Z + Step;
        steed.Position = new(LevelSpawner.Instance.GetPathStateAt(z).pathMiddle + Aside, 0, z);
    }

    /// <summary>The order of the things makes no difference, because it depends on the pools.</summary>
    void Add(in SpawnBlock block)
    {
        // Otherwise the result would depend on how far these pieces have grown by now.
        growing.Clear();
        block.combinedInstance?.GetAll(growing);
        foreach (var piece in growing) piece.Finish();

        bodies.Clear();
        block.combinedInstance?.GetAll(bodies);
        foreach (var piece in block.poolSpawnedObjects)
            if (piece.Alive) piece.GetAll(bodies);
        foreach (var body in bodies.Distinct())
        {
            if (body.Object.GetInParents<Animal>(hidden: true) is not null) continue;
            string thing = Tell(body);
            Told?.Invoke(thing);
            sum += Hash(thing);
            Things++;
        }
    }

    static string Tell(Collider body)
    {
        var bounds = body.Bounds;
        return $"{body.Object.Name} {Round(bounds.Min.X)} {Round(bounds.Min.Y)} {Round(bounds.Min.Z)} {Round(bounds.Size.X)} {Round(bounds.Size.Y)} {Round(bounds.Size.Z)}";
    }

    /// <summary>In whole centimetres, as a whole number knows no -0.</summary>
    static int Round(float metres) => (int)MathF.Round(metres * 100);

    static uint Hash(string text)
    {
        uint hash = Seed;
        foreach (char letter in text) hash = (hash ^ letter) * Prime;
        return hash;
    }
}
