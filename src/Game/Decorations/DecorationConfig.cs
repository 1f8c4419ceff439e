namespace Trovano;

/// <summary>A row of the table of decorations.</summary>
public sealed record DecorationConfig
{
    public required string decorationConfigId { get; init; }
    public DecorationType decorationType { get; init; }
    public required ZooAirshipType[] zooAirshipType { get; init; }
    public bool isDefault { get; init; }

    /// <summary>It looks different in each world, and each world's look is won by itself.</summary>
    public bool singleArea { get; init; }

    /// <summary>Worlds take turns with these fences.</summary>
    public string[] customFence { get; init; } = [];

    public bool IsShipSupport(ZooAirshipType ship) => zooAirshipType.Contains(ship);

    /// <summary>None for a row that makes no sense.</summary>
    public static DecorationConfig? Create(string row) => Content.Row<DecorationConfig>(row);

    [ContentCheck(DecorationConstants.Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<DecorationConfig>(path);
        Content.RequireOnce(rows, static row => row.decorationConfigId);
        foreach (var row in rows)
            if (DecorationStyle.Of(row.decorationConfigId) is null) throw Content.Wrong(row, "decorationConfigId", "Zoo/Decorations.json does not say what it looks like");
    }
}
