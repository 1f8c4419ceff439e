namespace Trovano;

/// <summary>The managers that speak to the publisher, as the start of the game asks for them.</summary>
static class ManagerTemplates
{
    [Template("Ostrix/Prefabs/Manager/GameAgeGateManager")]
    static GameObject AgeGate() => new GameObject("GameAgeGateManager").And<GameAgeGateManager>();

    [Template("Ostrix/Prefabs/Manager/AnalyticManager")]
    static GameObject Analytics() => new GameObject("AnalyticManager").And<CustomAnalyticUtils>().And<RunDistenceAnalytic>();
}
