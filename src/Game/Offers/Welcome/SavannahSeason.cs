namespace Trovano;

/// <summary>One of the four seasons for new players: the animal that can be won there, and how many tokens it costs.</summary>
public sealed record SavannahSeason
{
    internal const string File = "Offers/Seasons";

    /// <summary>The key of the text with its name.</summary>
    [Filled] public required string Name;
    [Filled] public required string RewardId;

    /// <summary>The price of the animal, in tokens.</summary>
    [Large(1)] public required int Cost;

    /// <summary>The picture of the season's tokens.</summary>
    [Filled] public required string Token;

    /// <summary>What grows or stands on the season's map, and beside its animal on the page.</summary>
    [Filled] public required string Prop;

    /// <summary>The name of a map in Zoo/Maps.</summary>
    [Filled] public required string Map;

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        var props = SceneryStore.NamesIn(Place.Named(ThemePlan.Place));
        foreach (var season in Content.Read<SavannahSeason[]>(path))
        {
            Content.Require("prop of a festival", season.Prop, props, season);
            Content.Require("text", season.Name, Texts.Terms, season);
            Content.Require("map", season.Map, Content.Names("Zoo/Maps"), season);
            RewardChecks.Require(season.RewardId, season);
        }
    }
}
