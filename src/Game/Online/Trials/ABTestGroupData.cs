namespace Trovano;

/// <summary>A group of a trial. A text like "NPS_on|Boost_off" tells which functions its players have.</summary>
public sealed record ABTestGroupData(string funcPoint, string groupId, string groupName, List<ABTestFunctionData> abTestFunctionDatas)
{
    public static ABTestGroupData Create(string point, string id, string name, string functions) =>
        new(point, id, name, [.. functions.Split('|').Select(ABTestFunctionData.Create).OfType<ABTestFunctionData>()]);

    public bool IsEmpey() => groupId == "" || groupName == "" || abTestFunctionDatas.Count == 0;

    /// <summary>If a function is named twice the later entry counts.</summary>
    public bool IsFunctionEnable(string point, string funcName) =>
        point == funcPoint && abTestFunctionDatas.FindLast(function => function.functionKey == funcName) is { enable: true };
}

public sealed record ABTestFunctionData(string functionKey, bool enable)
{
    public static ABTestFunctionData? Create(string text) =>
        text.Split('_') is [var key, var state, ..] ? new(key, state.Equals("on", StringComparison.OrdinalIgnoreCase)) : null;
}
