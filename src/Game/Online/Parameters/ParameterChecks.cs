/*
 * Two content checks guard the publisher's files: Check goes through what is sent, and CheckClosed
 * through what is deliberately held back. Both compare the keys with Known, which reflects over
 * OnlineParameConstants, and hand the values to CheckValue. That tests a plain value by its
 * HoldsAttribute and searches records for time notation through CheckTimesIn and CheckTimes, which
 * call each other down the nesting. A new constant therefore needs an entry in one of the two
 * places, or CheckClosed throws.
 */
using System.Reflection;
using Publisher;
using static Publisher.Notation;

namespace Trovano;

/// <summary>
/// Checks the publisher's parameters. Without this, nobody would notice a misspelt or mistyped one, because the game then uses its default.
/// </summary>
static class ParameterChecks
{
    public const string ClosedFile = "Publisher/Closed.json", Brings = "brings", Because = "because", Opens = "opens";

    const string Open = "open";
    /// <summary>
    /// This must equal the length of the array in GetCruiseDurationArray, which ignores entries
    /// beyond its own length.
    /// </summary>
    const int Cruises = 6;

    /// <summary>
    /// Keep these patterns equal to those on Check. A file matched only here would count as sent
    /// without its values being checked.
    /// </summary>
    static readonly string[] files = ["Publisher/OnlineParameters.json", "Publisher/Online/*.json"];

    static readonly string[] notation = [When, From, Pick];

    [ContentCheck("Publisher/OnlineParameters.json"), ContentCheck("Publisher/Online/*.json")]
    static void Check(string path)
    {
        var parameters = Content.Read<ContentPart>(path);
        foreach (string key in parameters.Names)
        {
            // This name is handled before the lookup in Known because it is read as a switch of
            // the file and not as a parameter.
            if (key is China) { parameters.Read(key, true); continue; }
            Content.Require("parameter", key, Known.Select(static known => known.Key), parameters);
            // The key must have passed Require by now: Known yields an empty group for an unknown
            // key, and the value would then be checked as mere text.
            CheckValue(key, parameters, key);
            // A record without this field counts as "on" and passes.
            if (parameters.HasRecord(key) && parameters.Part(key)!.Read(Open, "on") == "off")
                throw parameters.Wrong(key, $"what stays closed stands in content/{ClosedFile}, with the reason why");
        }
        // The result is dropped, as only a failure in CruiseLengths.Parse matters. The game itself
        // would stop quietly at a broken entry and keep its defaults from there on.
        parameters.Read<CruiseLengths?>(OnlineParameConstants.CruiseDurationArray, null);
    }

    /// <summary>
    /// Whatever the publisher can open is either sent or closed for a reason. Without this, nobody could tell whether a feature that no player meets
    /// was forgotten.
    /// </summary>
    [ContentCheck(ClosedFile)]
    static void CheckClosed(string path)
    {
        var closed = Content.Read<ContentPart>(path);
        string[] sent = [.. files.SelectMany(Content.Matching).SelectMany(static file => Content.Read<ContentPart>(file).Names)];
        string[] keys = [.. Known.Select(static known => known.Key)];
        foreach (string key in closed.Names)
        {
            Content.Require("parameter", key, keys, closed);
            if (sent.Contains(key)) throw closed.Wrong(key, "the publisher sends this, so it is not closed");
            var parameter = closed.Part(key)!;
            foreach (string reason in (string[])[Brings, Because])
                if (parameter.Read(reason, "") == "") throw parameter.Wrong(reason, $"\"{reason}\" is missing: why do players not get this?");
            // The key supplies the type and "opens" the place of the value, so what would be sent
            // on opening is held to the same rules as what is sent now.
            CheckValue(key, parameter, Opens);
        }
        // With the keys A, B and C, A sent and B closed, C is reported. Only the first forgotten
        // key is named, so another may appear on the next run.
        if (keys.Except(sent).Except(closed.Names).FirstOrDefault() is { } forgotten)
            throw closed.Wrong(forgotten, $"the publisher neither sends \"{forgotten}\" nor says here why not");
    }

    /// <summary>Checks a value by the type that the game reads.</summary>
    static void CheckValue(string key, ContentPart part, string name)
    {
        // Records and lists come first because the game reads them as text, while here they still
        // have a structure to search. A plain value whose constant is marked neither bool nor int
        // is read as text.
        if (part.HasRecord(name) || part.HasList(name)) CheckTimesIn(part, name);
        else if (Holds<bool>(Known[key])) part.Read(name, false);
        else if (Holds<int>(Known[key])) Content.RequireBetween(name, part.Read(name, 0), 0, Written.Largest, part);
        else part.Read(name, "");
    }

    /// <summary>
    /// A lookup, unlike a dictionary, accepts two constants with the same key. It is built anew on
    /// each use and sees only public fields, which must be static and hold strings.
    /// </summary>
    static ILookup<string, FieldInfo> Known => typeof(OnlineParameConstants).GetFields().ToLookup(static constant => (string)constant.GetValue(null)!);

    /// <summary>Checks the fields that begin with "@". They are only for the publisher's side, which replaces them by fixed times.</summary>
    internal static void CheckTimes(ContentPart record)
    {
        foreach (string name in record.Names)
        {
            if (name.StartsWith('@')) Content.Require("notation", name, notation, record);
            // The value of "@" fields other than these two is only searched for nested records.
            // The fallback of 1 for From lies outside 2 to 365, so it could not pass as valid.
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
        // Only the parsing matters, not its result. The exception is turned into one that belongs
        // to this record and field.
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
            // Both the count and whole seconds are required: "0,180,600" fails for having three
            // entries, and a 1.5 among six fails IsInteger. The game would take the three and fill
            // up with defaults, so this check is stricter.
            return seconds.Length == Cruises && seconds.All(float.IsInteger)
                ? new(seconds)
                : throw new FormatException($"{Cruises} cruises last whole seconds each, like \"{Usual}\"");
        }
    }
}
