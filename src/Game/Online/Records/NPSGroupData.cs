using System.Globalization;
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>A group of players on whom something is tried out, and its share in percent. Written as {"name": chance}.</summary>
public sealed class NPSGroupData
{
    public string groupName = "";
    public int chance;

    public static NPSGroupData? Create(JsonNode? value)
    {
        if (value is not JsonObject group) return null;
        if (group.Count == 0) return new();
        var (name, share) = group.First();
        _ = int.TryParse(Json.TextOf(share), NumberStyles.Integer, CultureInfo.InvariantCulture, out int chance);
        return new() { groupName = name, chance = chance };
    }
}
