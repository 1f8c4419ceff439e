using static Engine.Anchor;

namespace Trovano;

static class TraderScreen
{
    const float Width = 692, Height = 1030, DayHeight = 330;

    /// <summary>The root stays on, so that the trader is found; what is seen hangs on "activeRoot".</summary>
    [Template("HUD/TraderScreen")]
    static GameObject Build()
    {
        var root = Kit.Box("TraderScreen").Fill();
        var (trader, day) = (root.Add<TraderManagerUI>(), root.Add<AOTDManagerUI>());
        trader.options = [.. Enumerable.Range(1, 3).Select(TraderOption.Build)];
        trader.allAnimalsTamed = Kit.Text("AllTamed", "", Theme.Body.At(28), wraps: true).Term("traderAllTamed").BestFit().Wide(Bottom, 200, 240, 50, 50).Hidden();
        return root.With(Kit.Screen("activeRoot").ShownIn(HudStates.Trader).With(
            Kit.Panel("Panel").At(Centre, 0, -10, Width, Height).And<Entrance>().With(
                Kit.Ribbon("", Hue.Orange, 400).Term("homeTrader"),
                AOTDManagerUI.Build(day).Wide(Top, -90, DayHeight, 28, 28),
                Kit.Text("Today", "", Theme.Head.At(32), Left).Term("traderToday").BestFit().Wide(Top, -442, 44, 40, 40),
                Kit.Row("Offers", 12, Centre).Wide(Top, -494, 384, 26, 26).With([.. trader.options.Select(static option => option.Object)]),
                trader.allAnimalsTamed, PlayMoneyNote.Build().Wide(Bottom, 36, 92, 28, 28),
                Kit.CloseButton().At(TopRight, 4, 22).OnClick(static () => UIController.Instance.HideTrader()))));
    }
}
