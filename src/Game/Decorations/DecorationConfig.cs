namespace Trovano;

/// <summary>A row of the table of decorations.</summary>
/// <param name="singleArea">It looks different in each world, and each world's look is won by itself.</param>
/// <param name="customFence">Worlds take turns with these fences.</param>
public sealed record DecorationConfig(
    string decorationConfigId, DecorationType decorationType, ZooAirshipType[] zooAirshipType, bool isDefault, bool singleArea, string[] customFence)
{
    const int Fields = 6;

    /// <summary>As a designer may write it; the game itself leaves out what makes no sense.</summary>
    sealed record Row(string DecorationConfigId, DecorationType DecorationType, ZooAirshipType[] ZooAirshipType, bool IsDefault, bool SingleArea, string[]? CustomFence = null);

    public bool IsShipSupport(ZooAirshipType ship) => zooAirshipType.Contains(ship);
    public bool IsAllShipSupport() => Enum.GetValues<ZooAirshipType>().All(IsShipSupport);

    /// <summary>None for a row that makes no sense.</summary>
    public static DecorationConfig? Create(string row)
    {
        string[] fields = row.Trim().Split(',');
        if (fields.Length < Fields || !IsType(fields[1], out var type) || !IsFlag(fields[3], out bool isDefault) || !IsFlag(fields[4], out bool singleArea)) return null;
        ZooAirshipType[] ships = [.. List(fields[2]).Select(static name => Member(name, out ZooAirshipType ship) ? ship : (ZooAirshipType?)null).OfType<ZooAirshipType>()];
        return ships.Length == 0 ? null : new(fields[0], type, ships, isDefault, singleArea, List(fields[5]));
    }

    [ContentCheck(DecorationConstants.Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<Row>(path);
        Content.RequireOnce(rows, static row => row.DecorationConfigId);
        foreach (var row in rows)
            if (DecorationStyle.Of(row.DecorationConfigId) is null) throw Content.Wrong(row, "decorationConfigId", "Zoo/Decorations.json does not say what it looks like");
    }

    static string[] List(string field) => field.Split('|', StringSplitOptions.RemoveEmptyEntries);

    static bool IsType(string field, out DecorationType type)
    {
        type = DecorationType.Front;
        return field == "" || Member(field, out type);
    }

    static bool IsFlag(string field, out bool flag)
    {
        flag = false;
        return field == "" || bool.TryParse(field, out flag);
    }

    /// <summary>Only a name: a number would pass for a member too.</summary>
    static bool Member<T>(string name, out T member) where T : struct, Enum =>
        Enum.TryParse(name, ignoreCase: true, out member) && !int.TryParse(name, out _);
}
