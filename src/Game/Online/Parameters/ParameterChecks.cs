using System.Reflection;

namespace Trovano;

/// <summary>The game answers a misspelt or mistyped parameter with its default, so nobody would notice.</summary>
static class ParameterChecks
{
    const int Cruises = 6;

    [ContentCheck("Publisher/OnlineParameters.json")]
    static void Check(string path)
    {
        var parameters = Content.Read<ContentPart>(path);
        var constants = typeof(OnlineParameConstants).GetFields().ToLookup(static constant => (string)constant.GetValue(null)!);
        foreach (string key in parameters.Names)
        {
            Content.Require("parameter", key, constants.Select(static known => known.Key), parameters);
            if (Holds<bool>(constants[key])) parameters.Read(key, false);
            else if (Holds<int>(constants[key])) Content.RequireBetween(key, parameters.Read(key, 0), 0, Written.Largest, parameters);
            else if (!parameters.HasRecord(key)) parameters.Read(key, "");
        }
        parameters.Read<CruiseLengths?>(OnlineParameConstants.CruiseDurationArray, null);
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
