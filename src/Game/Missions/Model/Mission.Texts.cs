using System.Globalization;

namespace Trovano;

// The text that describes a mission.
public sealed partial class Mission
{
    public const string Literal = "[int]";

    /// <summary>
    /// The first letter is made a capital, because in many languages the text begins with the name of an animal or a
    /// world that is written small elsewhere.
    /// </summary>
    public string localizedDesc
    {
        get
        {
            if (localizationStructureTerm == "") return "";
            string text = Texts.Get(localizationStructureTerm);
            if (localizationInsertTerms.Length > 0)
            {
                text = Texts.Format(localizationStructureTerm, Array.ConvertAll<string, object?>(localizationInsertTerms, Insert));
            }
            else if (text.Contains("{0}", StringComparison.Ordinal))
            {
                Log.Error($"Corrupt mission structure ({localizationStructureTerm} : {text}). Expecting terms to be inserted but nothing is supplied, check structure in MissionBuilder.");
            }
            return text == "" ? "" : char.ToUpper(text[0]) + text[1..];
        }
    }

    public string localizedDescToGo
    {
        get
        {
            string text = localizedDesc;
            if (!displayToGo || status != MissionStatus.active) return text;
            if (Texts.Format("missionToGo", (int)MathF.Ceiling(taskTarget - progress)) is { Length: > 0 } left) return $"{text} ({left})";
            Log.Warning("Missing localisation (missionToGo)");
            return text;
        }
    }

    static object Insert(string term) =>
        term.StartsWith(Literal, StringComparison.Ordinal) ? float.Parse(term[Literal.Length..], CultureInfo.InvariantCulture) : Texts.Get(term);
}
