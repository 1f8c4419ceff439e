/*
 * Builds the zoo's counters as a row of glass pills that starts in the top left corner. Pill makes
 * the common shape, and the other methods add a counter component that writes into its text and
 * answers a touch. The counters poll their own amounts, so nothing here has to be told when one
 * changes. Energy, air and tickets also carry a visibility component, which holds the condition
 * for showing them.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The row of counters along the upper edge of the zoo: coins, energy, air and tickets.</summary>
static class CounterRow
{
    [Template("HUD/Counters")]
    static GameObject Build() => Kit.Row("Counters", 28, TopLeft).At(TopLeft, 28, -24, 560, 60).With(
        OpenShop(Coins()),
        Filling<EnergyCounterUI>("Energy", "energy", Hue.Gold).And<UIVisible_SpaceAirshipUnlocked>(),
        Filling<CannisterCounterUI>("Cannisters", "cannister", Hue.Teal).And<UIVisible_OceanAirshipUnlocked>(),
        Tickets());

    /// <summary>In the zoo a touch on the coins opens the shop.</summary>
    static GameObject OpenShop(GameObject coins)
    {
        // The btType is left at its first value, HomeButton, so a touch here is reported as the
        // home screen's way to add coins.
        var shop = coins.Add<UIOpenShop>(static s => s.target = ShopUI.PageTarget.Coins);
        return coins.OnClick(shop, static s => s.UIResponse_OpenShopToPage());
    }

    [Template("HUD/CoinCounter")]
    static GameObject Coins()
    {
        var (pill, text) = Pill("Coins", "coin", 150);
        return pill.And<CoinCounterUI>(c => c.coinText = text);
    }

    static GameObject Tickets()
    {
        var (pill, text) = Pill("Tickets", "ticketBoost", 118);
        var counter = pill.Add<BoostTicketCounterUI>(c => c.tickCountText = text);
        return pill.And<UIVisible_TicketSystemUnlocked>().OnClick(counter, static c => c.UIResponse_OpenShop());
    }

    /// <summary>A counter with a bar that shows how much of the maximum there is.</summary>
    static GameObject Filling<T>(string name, string icon, Hue hue) where T : EnergyCounterUI, new()
    {
        var (pill, text) = Pill(name, icon, 130);
        // Replaces the inset from Pill: the 10 at the bottom lifts the number clear of the bar
        // that is laid under it.
        text.Object.Fill(46, 0, 14, 10);
        var bar = Kit.Bar("Bar", 0, hue).Wide(Bottom, 5, 13, 46, 16);
        var counter = pill.With(bar).Add<T>(c => (c.energyText, c.energySlider) = (text, bar.Get<Bar>()));
        return pill.OnClick(counter, static c => c.UIResponse_OpenEnergyShop());
    }

    static (GameObject Pill, Text Text) Pill(string name, string icon, float width)
    {
        var text = Kit.Text("Text", "", Theme.Number.At(28) with { LineWidth = 0, Drop = 2.5f }).Fill(46, 0, 14, 0);
        // The icon is 60 wide on a pill 48 high and starts 13 before its left edge. It thus
        // reaches to about 47, which is why the text begins at 46.
        return (Kit.Panel(name, Look.Glass).Sized(width, 48).With(text, Kit.Icon("Icon", icon, 60).At(Left, -13)), text.Get<Text>()!);
    }
}
