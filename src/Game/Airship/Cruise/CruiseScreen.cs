/*
 * Builds the display of a cruise and lends its texts, icons and gates button to ZooAirshipManager.
 * Build creates all parts and keeps them in the fields of the component, from which HandOver
 * passes them on. Which parts can be seen depends on the HUD states they are bound to. OnUpdate
 * only lets the reward boxes follow their icons and slides the row of sums. A press on the gates
 * button goes through OpenGates to the zoo screen.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The display of a cruise: the ticket price grows with every pen, the visitors are counted, and then the player opens the gates.</summary>
public sealed class CruiseScreen : Component
{
    /// <summary>
    /// Each set contains the one before it, so the ticket price shows in four states, the families
    /// in three and the income in two. The order matters: static fields are initialized from top to
    /// bottom, and a set that came before the one it spreads would find null there.
    /// </summary>
    static readonly string[]
        options = [HudStates.ZooCruiseOptions, HudStates.ZooCruiseOptionsAds],
        counting = [HudStates.ZooCruisePassengerCount, .. options],
        all = [HudStates.ZooCruiseStart, .. counting];

    // Heights above the lower edge, so that the airship can be seen above them. While the pens are counted, the first two numbers stand alone at the
    // bottom.
    const float CountingAt = 70, RisingPerSecond = 9, IncomeAt = 214, SumsAt = 382, RewardsAt = 510, Width = 600, Gap = 16;

    /// <summary>The icon of a cruise on buttons. In China it has a lantern.</summary>
    public static string Icon => OstrixLocalization.IsChinaChannel() ? "ticketLantern" : "ticket";

    public Text? ticket, passengers, coins, energy, cannisters, boosts, times;
    public GameObject? energyIcon, cannisterIcon, boostIcon, doubled, quadrupled, gates;
    public GameObject sums = null!;

    [Template("HUD/Zoo/Ticket")]
    static GameObject Build()
    {
        var root = Kit.Box("Ticket").Fill().ShownIn(all);
        var screen = root.Add<CruiseScreen>();
        // Both flags must exist before Income is called below, because that puts them into its
        // banner. They share one place, and the cruise asks for the first at a ratio of 2 and for
        // the second above 3, so not for both.
        screen.doubled = Kit.Flag("x2", Hue.Red).At(TopRight, 20, 14, 84, 44).Hidden();
        screen.quadrupled = Kit.Flag("x4", Hue.Red).At(TopRight, 20, 14, 84, 44).Hidden();
        root.With(
            Kit.Row("Sums", Gap, Centre).At(Bottom, 0, SumsAt, Width, 116).With(
                Sum("ticket", "cruiseTicket", all, out screen.ticket),
                Sum("people", "cruiseFamilies", counting, out screen.passengers)).Is(out screen.sums),
            Income(screen),
            Rewards(screen),
            Kit.Box("Confetti").Fill().And<Confetti>().ShownIn(options),
            Kit.Box("End").At(Bottom, 0, 60, 470, 128).ShownIn(options).With(
                Kit.Button("Gates", Hue.Green, "", icon: "zoo", style: Theme.Big.At(44)).Main().Term("openGates").Fill()
                    .OnClick(screen, static s => s.OpenGates()).Is(out screen.gates)),
            MoreVisitors(screen));
        return root.PartsFor<ZooAirshipManager>(screen.HandOver);
    }

    /// <summary>
    /// The row is still at the upper height after a cruise. This puts it back down for the next
    /// one.
    /// </summary>
    public override void OnEnable() => sums.Rect.AnchoredPosition = new(0, CountingAt);

    public override void OnUpdate()
    {
        // The box around a reward starts hidden and is not handed to the manager; only its icon
        // and number are. Copying the icon's state here makes the whole box appear and vanish with
        // it.
        foreach (var sign in (ReadOnlySpan<GameObject?>)[energyIcon, cannisterIcon, boostIcon]) sign!.Parent!.On = sign.On;
        var at = sums.Rect.AnchoredPosition;
        // The row stays low until the gates button is shown, which makes room for the income
        // banner beneath it.
        float to = gates!.Shown ? SumsAt : CountingAt;
        // Each frame covers a part of the remaining way. At 60 frames per second that is 9 / 60 =
        // 0.15, so the first step from 70 towards 382 is about 47. The limit of 1 keeps a frame
        // longer than a ninth of a second from overshooting.
        sums.Rect.AnchoredPosition = at with { Y = float.Lerp(at.Y, to, MathF.Min(1, RisingPerSecond * Time.RealStep)) };
    }

    /// <summary>
    /// One of the two numbers that make up the income: the ticket price and the number of families. The first one is in the middle until
    /// the second appears.
    /// </summary>
    static GameObject Sum(string icon, string term, string[] states, out Text? number)
    {
        // Each card is (600 - 16) / 2 = 292 wide, so two cards and the gap fill the row exactly.
        var value = Kit.Text("Number", "", Theme.Head.At(50), Left);
        number = value.Get<Text>();
        return Kit.Panel(term, Look.Card).Sized((Width - Gap) / 2, 116).ShownIn(states).With(
            Kit.Icon("Icon", icon, 92).At(Left, 14, 0),
            Kit.Text("Label", "", Theme.Small.At(24), Left).Term(term).At(TopLeft, 118, -12, 160, 32),
            value.At(TopLeft, 118, -42, 160, 60));
    }

    static GameObject Income(CruiseScreen screen)
    {
        var value = Kit.Text("Number", "", Theme.Hero.At(80), Left);
        screen.coins = value.Get<Text>();
        return Kit.Panel("cruiseTotal", Look.Banner, Hue.Violet).At(Bottom, 0, IncomeAt, Width, 150).ShownIn(options).With(
            Kit.Icon("Icon", "chest", 168).At(Left, 22, 8),
            Kit.Text("Label", "", Theme.Label.At(28).On(Hue.Violet), Left).Term("cruiseTotal").At(TopLeft, 216, -12, 340, 38),
            value.At(TopLeft, 214, -44, 360, 92),
            screen.doubled, screen.quadrupled);
    }

    /// <summary>What a cruise earns besides coins, if the player has the farther airships.</summary>
    static GameObject Rewards(CruiseScreen screen) => Kit.Row("Rewards", 14, Centre).At(Bottom, 0, RewardsAt, 480, 60)
        .ShownIn(options).With(
            Reward("energy", out screen.energyIcon, out screen.energy),
            Reward("cannister", out screen.cannisterIcon, out screen.cannisters),
            Reward("ticketBoost", out screen.boostIcon, out screen.boosts));

    static GameObject Reward(string icon, out GameObject? sign, out Text? number)
    {
        // Box, icon and number all start hidden. Turning on the icon brings up the box through
        // OnUpdate, but the number has to be turned on separately.
        sign = Kit.Icon("Icon", icon, 52).At(Left, 0, 0).Hidden();
        var text = Kit.Text("Number", "", Theme.Number, Left).At(Left, 58, 0, 90, 50).Hidden();
        number = text.Get<Text>();
        return Kit.Box(icon).Sized(150, 56).With(Kit.Panel("Pill", Look.Glass).At(Left, 20, 0, 122, 46), sign, text).Hidden();
    }

    static GameObject MoreVisitors(CruiseScreen screen)
    {
        var text = Kit.Text("Text", "", Theme.Label.At(28)).At(Top, 0, -8, 400, 40);
        screen.times = text.Get<Text>();
        var film = FilmButton.Build("Button", tells: true).Term("moreVisitors").At(Bottom, 0, 0, 400, 96)
            .OnClick(screen, static _ => UIController.Instance.zoo?.UICallback_DoublePassengers());
        return Kit.Box("DoublePassengersBar").At(Top, 0, -40, 470, 150).ShownIn(HudStates.ZooCruiseOptionsAds).With(
            text, film, OstrixLocalization.IsChinaChannel() ? Priced(film) : null);
    }

    /// <summary>In China the additional visitors are sold for money at times when no film is offered.</summary>
    static GameObject Priced(GameObject film)
    {
        // Lies in the same place as the film button. The two rules below compare the same offer
        // type with different values, so the buttons are not both shown at once.
        var price = PriceButton.Build().Sells(AdToIAP_Ticket.Product).At(Bottom, 0, 0, 300, 96);
        return Kit.Box("Paid").Fill().With(price)
            .And<ShownWhile>(s => (s.Part, s.Rule) = (film, static () => AdToIAP_Ticket.Instance.AdToIAP_GetType() == AdToIAP_Type.Ad))
            .And<ShownWhile>(s => (s.Part, s.Rule) = (price, static () => AdToIAP_Ticket.Instance.AdToIAP_GetType() == AdToIAP_Type.IAP));
    }

    void OpenGates()
    {
        // The sounds play on every press, even if the cruise is not waiting for the gates and
        // ignores it.
        AudioGlobal.UIConfirm();
        AudioGlobal.FXCurrencyZoo();
        UIController.Instance.zoo.Live?.FinishCruiseSequence();
    }

    /// <summary>
    /// Needs every field filled, so Build refers to it only after the whole tree exists. A new
    /// number on this screen must be passed on here to be written by the cruise.
    /// </summary>
    void HandOver(ZooAirshipManager ships)
    {
        (ships.cruiseTicketText, ships.cruisePassengerText, ships.cruiseTotalCoinValueText) = (ticket, passengers, coins);
        ships.openGatesButton = gates;
        (ships.cruiseTotalEnergyValueText, ships.cruiseTotalEnergyValueIcon) = (energy, energyIcon);
        (ships.cruiseTotalCannisterValueText, ships.cruiseTotalCannisterValueIcon) = (cannisters, cannisterIcon);
        (ships.boostedTicketText, ships.boostedTicketIcon, ships.parssengerTimesText) = (boosts, boostIcon, times);
        ships.cruiseCoinRewardsMultiplierUIElements = [doubled!];
        ships.cruiseCoinRewards4XMultiplierUIElements = [quadrupled!];
    }
}
