/*
 * Describes one row of the tuning table and turns its text into a typed value when GetValue is
 * called. The content check reads the same table and compares each key with AutoTuneManager.Keys.
 * Parsing uses the invariant culture, so 0.5 is read with a point whatever the language of the
 * device.
 */
using System.Globalization;

namespace Trovano;

public enum AutoTuneDataType { Int, Float, String, Bool, Unknown }

/// <summary>A default setting from the table, with its value as text.</summary>
public sealed record AutoTuneKeyValuePair(string Key, AutoTuneDataType Type, string Value)
{
    internal const string Table = "Ostrix/Config/AutoTuneConfig";

    /// <summary>The value in its own type; null if the type is unknown.</summary>
    public object? GetValue() => Type switch
    {
        AutoTuneDataType.Int => int.Parse(Value, CultureInfo.InvariantCulture),
        AutoTuneDataType.Float => float.Parse(Value, CultureInfo.InvariantCulture),
        AutoTuneDataType.String => Value,
        AutoTuneDataType.Bool => bool.Parse(Value),
        _ => null,
    };

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<AutoTuneKeyValuePair>(path);
        Content.RequireOnce(rows, static row => row.Key);
        foreach (var row in rows)
        {
            Content.Require("key", row.Key, AutoTuneManager.Keys, row);
            if (row.Type == AutoTuneDataType.Bool) Content.Require("value", row.Value, ["true", "false"], row);
            else if (row.Type == AutoTuneDataType.String) Content.Require("value", row.Value, ["high", "low"], row);
            else
                Content.RequireBetween(row.Key, float.TryParse(row.Value, CultureInfo.InvariantCulture, out float number) ? number : -1, 0, Written.Usual, row);
        }
    }
}
