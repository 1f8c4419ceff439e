using System.Reflection;
using Publisher;
using static Publisher.Notation;

namespace Trovano;

/// <summary>
/// Checks the publisher's parameters. Without this, nobody would notice a misspelt or mistyped one, because the game then uses its default.
/// </summary>
static class ParameterChecks
{
    const int Cruises = 6;

    static readonly string[] notation = [When, From, Pick];

    [ContentCheck("Publisher/OnlineParameters.json"), ContentCheck("Publisher/Online/*.json")]
    static void Check(string path)
    {
        var parameters = Content.Read<ContentPart>(path);
        var constants = typeof(OnlineParameConstants).GetFields().ToLookup(static constant => (string)constant.GetValue(null)!);
        foreach (string key in parameters.Names)
        {
            if (key is Closed or China) { parameters.Read(key, true); continue; }
            Content.Require("parameter", key, constants.Select(static known => known.Key), parameters);
            if (parameters.HasRecord(key) || parameters.HasList(key)) CheckTimesIn(parameters, key);
            else if (Holds<bool>(constants[key])) parameters.Read(key, false);
            else if (Holds<int>(constants[key])) Content.RequireBetween(key, parameters.Read(key, 0), 0, Written.Largest, parameters);
            else parameters.Read(key, "");
        }
        parameters.Read<CruiseLengths?>(OnlineParameConstants.CruiseDurationArray, null);
    }

    /// <summary>Checks the fields that begin with "@". They are only for the publisher's side, which replaces them by fixed times.</summary>
    internal static void CheckTimes(ContentPart record)
    {
        foreach (string name in record.Names)
        {
            if (name.StartsWith('@')) Content.Require("notation", name, notation, record);
            if (name == When) CheckSeason(record);
            else if (name == From) Content.RequireBetween(name, record.Read(name, 1), 2, 365, record);
            else CheckTimesIn(record, name);
        }
    }

    static void CheckTimesIn(ContentPart record, string name)
    {
        foreach (var part in record.Records(name)) CheckTimes(part);
    }

    static void CheckSeason(ContentPart record)
    {
        try { Season.Parse(record.Read<string[]>(When, [])); }
        catch (FormatException wrong) { throw record.Wrong(When, wrong.Message); }
    }

    static bool Holds<T>(IEnumerable<FieldInfo> constants) => constants.Any(static constant => constant.IsDefined(typeof(HoldsAttribute<T>)));

    sealed record CruiseLengths(float[] Seconds)
    {
        const string Usual = "0,180,600,1800,10800,21600";

        [Example(Usual)]
        public static CruiseLengths Parse(string text)
        {
            float[] seconds = [.. text.Split(',').Select(static part => Written.Number(part, "a cruise", 0, Written.Largest))];
            return seconds.Length == Cruises && seconds.All(float.IsInteger)
                ? new(seconds)
                : throw new FormatException($"{Cruises} cruises last whole seconds each, like \"{Usual}\"");
        }
    }
}
