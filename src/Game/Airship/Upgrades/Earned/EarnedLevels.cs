namespace Trovano;

/// <summary>How levels of the ocean and the space airship are earned, from content/Zoo/EarnedLevels.json.</summary>
sealed record EarnedLevels
{
    const string Path = "Zoo/EarnedLevels";

    [Filled, Between(1, 100_000)] public required int[] PearlDistances { get; init; }
    [Between(1, 100)] public required int PearlsForALevel { get; init; }
    [Between(2, 100)] public required int SetsForALevel { get; init; }

    public static EarnedLevels Read() => Content.Read<EarnedLevels>(Path);

    [ContentCheck(Path + ".json")]
    static void Check(string path) => Content.Read<EarnedLevels>(path);
}
