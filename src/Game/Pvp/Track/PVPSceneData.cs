namespace Trovano;

/// <summary>A track for races: a stretch of a land that is the same for everybody, to the last stone. They stand in content/Races/Scenes.json.</summary>
/// <param name="RandomOffset">Only its first decimals count. It brings other pieces of the land, in another order.</param>
/// <param name="Print">What lies on the track, as a short number. A ride belongs to it, and to no other track.</param>
public sealed record PVPSceneData([Filled] string Name, Area TargetArea, [Between(0, 0.99)] float RandomOffset, string Print = "") : IShared
{
    public const string File = "Races/Scenes";

    public Area targetArea => TargetArea;
    public float randomOffset => RandomOffset;

    /// <summary>As races are asked for, written down and kept: "jungle1-7f3ac1d2".</summary>
    public string name => $"{Name}-{Print}";

    public static List<PVPSceneData> ReadAll() => [.. Content.Read<PVPSceneData[]>(File)];

    [ContentCheck(File + ".json")]
    static void Check(string path) => Content.RequireOnce(Content.Read<PVPSceneData[]>(path), static scene => scene.Name);
}
