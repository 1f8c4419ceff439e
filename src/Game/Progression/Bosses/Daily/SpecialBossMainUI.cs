using static Engine.Anchor;

namespace Trovano;

/// <summary>The window of the boss of the day, with a page for the hunt and one to exchange trophies.</summary>
public sealed class SpecialBossMainUI : WindowScreen
{
    TabView tabs = null!;

    [Template("Ostrix/Prefabs/UI/SpecialBoss/SpecialBossMainUI")]
    static GameObject Build() => Book<SpecialBossMainUI>("homeBoss", Hue.Violet,
        [new("trophy", static () => SpecialBossManager.Instance.localData.presents), Purse.Coins], static screen =>
        {
            var pages = Pages.Tabs(("bossHunt", SpecialBossHuntUI.Build(screen), null), ("bossExchange", SpecialBossExchangeUI.Build(), null));
            screen.tabs = pages.GetInChildren<TabView>(hidden: true)!;
            return [pages];
        }, isWide: true);

    public void ShowExchange() => Run(TurnToTheExchange());

    /// <summary>Waits a frame, because the tabs open their first page when they start.</summary>
    Steps TurnToTheExchange()
    {
        yield return NextFrame;
        tabs.SwitchTo(1);
    }
}
