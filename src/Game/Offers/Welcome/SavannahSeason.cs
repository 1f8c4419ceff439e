namespace Trovano;

/// <summary>One of the four seasons in which new keepers ride: who can be won there, and for how many of its tokens.</summary>
public sealed record SavannahSeason
{
    internal const string File = "Offers/Seasons";

    /// <summary>The text that names it.</summary>
    [Filled] public required string Name;
    [Filled] public required string RewardId;

    /// <summary>Tokens.</summary>
    [Large(1)] public required int Cost;

    /// <summary>The icon of what is found there.</summary>
    [Filled] public required string Token;

    /// <summary>From Zoo/Maps.</summary>
    [Filled] public required string Map;

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        foreach (var season in Content.Read<SavannahSeason[]>(path))
        {
            Content.Require("text", season.Name, Texts.Terms, season);
            Content.Require("map", season.Map, Content.Names("Zoo/Maps"), season);
            RewardChecks.Require(season.RewardId, season);
        }
    }
}
