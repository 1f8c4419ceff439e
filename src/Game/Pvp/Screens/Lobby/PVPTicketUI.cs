/*
 * Draws three offers, each a row with one button whose kind, colour and state depend on the
 * tickets left, the pass, the films and the store. Refresh builds all rows anew on enabling and
 * whenever the ride info changes, so no button has to be updated by itself. A press leads to a
 * payment, a film or the store; coins and films end in Give, while store products go through
 * PaymentManager.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Tickets for races: one for a film, five from the store or for a film once a day, and a pass for three days.</summary>
public sealed class PVPTicketUI : WindowScreen
{
    /// <summary>
    /// The highest count at which a single ticket is still offered: at 4 the button works, at 5 it
    /// is grey.
    /// </summary>
    const int FullEnough = 4;

    /// <summary>
    /// The day on which the film for five tickets was last rewarded, kept as text so that it can be
    /// compared with Today.
    /// </summary>
    readonly CloudString currentDay = new("PVPTicketUIVideo", PersistenceType.Latest);
    GameObject offers = null!;

    static PVPDataController Data => PVPManager.Instance.data;
    static string Today => $"{EventTimer.Instance.GetCurrentDays()}";

    [Template("Ostrix/Prefabs/UI/PVP/PVPTicketUI")]
    static GameObject Build() =>
        Panel<PVPTicketUI>("PvPTickets", Hue.Gold, 620, 640, static ui => [Kit.Column("Offers", 14).Fill(30, 72, 30, 36).Is(out ui.offers)]);

    public override void OnCreate() => this.HearsWhenShown(PVPDataController.PVP_RIDE_INFO_CHANGE, OnRideInfoChange);
    public override void OnEnable() => Refresh();

    void OnRideInfoChange(EventData? data) => Refresh();

    public bool IsNewDay() => currentDay.Value != Today;

    public void Refresh() => offers.Refill([
        Offer("One", "PvPPurchaseCount", 1, OneTicket()),
        Offer("Five", "PvPPurchaseCount", 5, FiveTickets()),
        Offer("Pass", "PvPPurchaseUnlimited", PVPDataController.PVP_PLAY_UNLIMIT_DAY, Product(PVPManager.IAP_PVP_INFINITE, true))]);

    static GameObject Offer(string name, string term, int count, GameObject button)
    {
        var row = Kit.ListRow(name, "ticketRace", Texts.Format(term, count), height: 154).With(button.At(Right, -18, 0, 170, 92));
        row.Find("Title")!.At(Left, 148, 0, 212, 114).BestFit();
        return row;
    }

    /// <summary>Only offered while the player has few tickets left.</summary>
    GameObject OneTicket()
    {
        bool isShort = Data.PlayTimesLeft <= FullEnough && !Data.HasPass;
        // Where films are enabled, coins are not offered, even if no film is ready; the film
        // button is then grey.
        if (OnlineParameter.IsVideoEnabled()) return Film(isShort && AdManager.Instance.IsVideoAdReady(), static ui => ui.ShowVideo1Times());
        bool canPay = isShort && EconomyManager.Instance.CheckIfCanMakePayment(Data.OneTimeCost);
        return Button("Coins", canPay ? Hue.Green : Hue.Grey, $"{Data.OneTimeCost:n0}", "coin", canPay, static ui => ui.PurcheaseTicket());
    }

    /// <summary>Only offered when the player has no tickets left.</summary>
    GameObject FiveTickets()
    {
        bool isOut = !Data.MayRace;
        // The film takes the place of the store product only if the player is out of tickets, the
        // online data allows it, none was rewarded today and one is ready. Otherwise the product
        // is shown, and it is grey while he may still race.
        return isOut && Data.onlineData.ad5Times && IsNewDay() && AdManager.Instance.IsVideoAdReady()
            ? Film(true, static ui => ui.ShowVideo5Times()) : Product(PVPManager.IAP_PVP_5TIMES, isOut);
    }

    GameObject Film(bool ready, Action<PVPTicketUI> watch) =>
        Button("Film", ready ? Hue.Violet : Hue.Grey, Texts.Get("PvPShopAdReward"), FilmSign.Video, ready, watch).ForFilms();

    /// <summary>
    /// Until the store knows the product, its price is missing and the loading text stands in its
    /// place.
    /// </summary>
    GameObject Product(string id, bool on) =>
        Button(id, on ? Hue.Gold : Hue.Grey, PaymentManager.Instance.GetProductData(id)?.displayPrice ?? Texts.Get("Loading"), null, on,
            ui => PaymentManager.Instance.Purchase(id, OfferPackType.None));

    GameObject Button(string name, Hue hue, string label, string? icon, bool on, Action<PVPTicketUI> press)
    {
        var button = Kit.Button(name, hue, label, icon, style: Theme.Label.At(28)).Spends().OnClick(this, press);
        // The grey hue is only a colour; this is what stops the press.
        button.Get<Button>()!.Interactable = on;
        return button;
    }

    public void PurcheaseTicket()
    {
        if (EconomyManager.Instance.MakePayment(Data.OneTimeCost, "PVPTicket", "PVPTicketOice")) Give("pvp_ticket", "Shop");
    }

    public void ShowVideo1Times() => AdManager.Instance.GiveForVideo("pvp_addtimes_1", static () => Give("pvp_ticket", "ad"));

    public void ShowVideo5Times() => AdManager.Instance.GiveForVideo("pvp_addtimes_5", () =>
    {
        // Stored before the tickets are given, so that offers rebuilt during Give already count
        // today's film as used. It is written in the reward callback, not at the press.
        currentDay.Value = Today;
        Give("pvp_ticketx5", "ad");
    });

    static void Give(string reward, string source) => RewardManager.Instance.GetReward(reward)?.Handle(source, false, null);
}
