/*
 * Registers the objects that a pass is made of: one event for each of the two kinds of pass, and
 * one root that holds their pages. Build finds that root by the very path under which Pages is
 * registered, so both strings have to change together.
 */
namespace Trovano;

/// <summary>The templates of the passes.</summary>
static class BattlePassTemplates
{
    [Template("Events/CommonBPEvent/BattlePass_Common")]
    static GameObject Common() => Build<SpecialEventBattlePass>("BattlePass_Common");

    [Template("Events/NewBPEvent/BattlePass_NewPlayer")]
    static GameObject NewPlayer() => Build<SpecialEventNewPlayerBP>("BattlePass_NewPlayer");

    [Template("Events/BattlePass/UI/Root")]
    static GameObject Pages() => Kit.Box("Pass").Fill().And<SpecialEventRootUI>(static root =>
        (root.menuUIPrefab, root.gameUIPrefab) = (PageAt("Events/BattlePass/UI/Menu"), PageAt("Events/GenericSeasonalEvent/UI/GameUI")));

    /// <summary>
    /// A path without a template throws here, but a template without the page component gives null
    /// unnoticed.
    /// </summary>
    static SpecialEventPageUI PageAt(string path) => Resources.Template(path)!.Get<SpecialEventPageUI>()!;

    static GameObject Build<T>(string name) where T : SpecialEventBattlePass, new() =>
        new GameObject(name).And<BattlePassDataController>().And<T>(static pass =>
            (pass.eventButton, pass.eventButtonOrder, pass.tokensCollectedIcon, pass.speicalEventUIPrefab) =
                (HomePlace.HubWhile, 1, "star", Resources.Template("Events/BattlePass/UI/Root")!.Get<SpecialEventRootUI>()));
}
