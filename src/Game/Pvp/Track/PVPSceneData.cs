namespace Trovano;

/// <summary>A track for races: a stretch of a world that is the same for everybody, to the last stone. All tracks are in content/Races/Scenes.json.</summary>
/// <param name="RandomOffset">Chooses other pieces of the world, in another order. Only its first decimals count.</param>
/// <param name="Print">What lies on the track, as a short number. A recorded ride fits only the track with the same number.</param>
public sealed record PVPSceneData([Filled] string Name, Area TargetArea, [Between(0, 0.99)] float RandomOffset, string Print = "") : IShared
{
    public const string File = "Races/Scenes";

    public Area targetArea => TargetArea;
    public float randomOffset => RandomOffset;

    /// <summary>The name under which races are requested, recorded and saved: "jungle1-7f3ac1d2".</summary>
    public string name => $"{Name}-{Print}";

    public static List<PVPSceneData> ReadAll() => [.. Content.Read<PVPSceneData[]>(File)];

    [ContentCheck(File + ".json")]
    static void Check(string path) => Content.RequireOnce(Content.Read<PVPSceneData[]>(path), static scene => scene.Name);
}
