namespace Trovano;

/// <summary>A row of the table of decorations.</summary>
public sealed record DecorationConfig
{
    public required string decorationConfigId { get; init; }
    public DecorationType decorationType { get; init; }
    public required ZooAirshipType[] zooAirshipType { get; init; }
    public bool isDefault { get; init; }

    /// <summary>If true, the decoration looks different in each world, and the player has to win it for each one.</summary>
    public bool singleArea { get; init; }

    /// <summary>The fences for this decoration. The worlds use them in turn.</summary>
    public string[] customFence { get; init; } = [];

    public bool IsShipSupport(ZooAirshipType ship) => zooAirshipType.Contains(ship);

    /// <summary>Null for an invalid row.</summary>
    public static DecorationConfig? Create(string row) => Content.Row<DecorationConfig>(row);

    [ContentCheck(DecorationConstants.Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<DecorationConfig>(path);
        Content.RequireOnce(rows, static row => row.decorationConfigId);
        foreach (var row in rows)
            if (DecorationStyle.Of(row.decorationConfigId) is null)
                throw Content.Wrong(row, "decorationConfigId", "Zoo/Decorations.json does not say what it looks like");
    }
}
