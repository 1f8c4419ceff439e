namespace Trovano;

/// <summary>The passes as objects.</summary>
static class BattlePassTemplates
{
    [Template("Events/CommonBPEvent/BattlePass_Common")]
    static GameObject Common() => Build<SpecialEventBattlePass>("BattlePass_Common");

    [Template("Events/NewBPEvent/BattlePass_NewPlayer")]
    static GameObject NewPlayer() => Build<SpecialEventNewPlayerBP>("BattlePass_NewPlayer");

    static GameObject Build<T>(string name) where T : SpecialEventBattlePass, new() =>
        new GameObject(name).And<BattlePassDataController>().And<T>(static pass => (pass.eventButton, pass.eventButtonOrder, pass.tokensCollectedIcon) = (HomePlace.HubWhile, 1, "star"));
}
