namespace Trovano;

/// <summary>Four cells in a row, in a column, or from corner to corner.</summary>
sealed class BoardLine(string key, params int[] cells)
{
    public readonly BoardPrize Prize = new(key, PersistenceType.Latest);
    public IReadOnlyList<int> Cells => cells;
    public bool IsDiagonal { get; private init; }

    /// <summary>All lines, in the order in which they are paid.</summary>
    public static BoardLine[] All(string prefix) =>
    [
        new(prefix + "_line_h1", 1001, 1002, 1003, 1004),
        new(prefix + "_line_h2", 1005, 1006, 1007, 1008),
        new(prefix + "_line_h3", 1009, 1010, 1011, 1012),
        new(prefix + "_line_h4", 1013, 1014, 1015, 1016),
        new(prefix + "_line_v1", 1001, 1005, 1009, 1013),
        new(prefix + "_line_v2", 1002, 1006, 1010, 1014),
        new(prefix + "_line_v3", 1003, 1007, 1011, 1015),
        new(prefix + "_line_v4", 1004, 1008, 1012, 1016),
        new(prefix + "_diagonal_1", 1001, 1006, 1011, 1016) { IsDiagonal = true },
        new(prefix + "_diagonal_2", 1004, 1007, 1010, 1013) { IsDiagonal = true },
    ];
}
