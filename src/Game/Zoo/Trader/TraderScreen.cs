/*
 * Builds the trader's screen as one tree and hands the changing parts to two managers on its root.
 * TraderManagerUI receives the three cards and the allAnimalsTamed text, while AOTDManagerUI fills
 * the Day box through its own Build. The back action and the close button both leave through
 * UIController.HideTrader.
 */
using static Engine.Anchor;

namespace Trovano;

static class TraderScreen
{
    /// <summary>
    /// These sizes depend on each other. The pieces are 352, 460 and 92 high, together 904, which
    /// is Height less 90 and 36. Three cards of 204 with two gaps of 12 take 636, which is Width
    /// less twice 28.
    /// </summary>
    const float Width = 692, Height = 1030, DayHeight = 330, OffersHeight = 460, NoteHeight = 92;

    /// <summary>The root stays on, so that the trader can be found. The visible part is "activeRoot".</summary>
    [Template("HUD/TraderScreen")]
    static GameObject Build()
    {
        var root = Kit.Box("TraderScreen").Fill();
        var (trader, day) = (root.Add<TraderManagerUI>(), root.Add<AOTDManagerUI>());
        // Built before the tree, because the Offers row below places these same cards.
        trader.options = [.. Enumerable.Range(1, 3).Select(TraderOption.Build)];
        trader.allAnimalsTamed = Kit.Text("AllTamed", "", Theme.Body.At(28), wraps: true)
            .Term("traderAllTamed").BestFit().Wide(Top, -148, 240, 22, 22).Hidden();
        return root.With(
            Kit.Screen("activeRoot").ShownIn(HudStates.Trader).And<UIBack>(static b => b.hideUIEvent.Add(static () => UIController.Instance.HideTrader())).With(
                Kit.Panel("Panel").At(Centre, 0, -10, Width, Height).And<Entrance>().And<OpensWide>(static o => o.Closed = new(Width, Height)).With(
                    Kit.Ribbon("", Hue.Orange, 400).Term("homeTrader"),
                    Pages.Spread(0, left: [0, 2],
                        Kit.Box("Day").Sized(0, DayHeight + 22).With(AOTDManagerUI.Build(day).Wide(Top, 0, DayHeight)),
                        Kit.Box("Others").AsRow(OffersHeight).With(
                            Kit.Text("Today", "", Theme.Head.At(32), Left).Term("traderToday").BestFit().Wide(Top, 0, 44, 12, 12),
                            Kit.Row("Offers", 12, Centre).Wide(Top, -52, 384, -2, -2).With([.. trader.options.Select(static option => option.Object)]),
                            trader.allAnimalsTamed),
                        PlayMoneyNote.Build().Sized(0, NoteHeight)).Fill(28, 90, 28, 36),
                    Kit.CloseButton().At(TopRight, 4, 22).OnClick(static () => UIController.Instance.HideTrader()))));
    }
}
