namespace Trovano;

/// <summary>The managers that talk to the publisher, under the names by which the start of the game loads them.</summary>
static class ManagerTemplates
{
    [Template("Ostrix/Prefabs/Manager/GameAgeGateManager")]
    static GameObject AgeGate() => new GameObject("GameAgeGateManager").And<GameAgeGateManager>();

    [Template("Ostrix/Prefabs/Manager/FirebaseSDKManager")]
    static GameObject RemoteConfig() => new GameObject("FirebaseSDKManager").And<FirebaseSDKManager>();

    [Template("Ostrix/Prefabs/Manager/AnalyticManager")]
    static GameObject Analytics() => new GameObject("AnalyticManager")
        .And<CustomAnalytic>().And<CustomAnalyticUtils>().And<RunDistenceAnalytic>().And<SpecialAnalyticManager>();
}
