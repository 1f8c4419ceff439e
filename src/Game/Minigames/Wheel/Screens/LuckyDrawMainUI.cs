/*
 * Runs the page on which the player turns the wheel. Build lays out the wheel, the event strip,
 * the gift and the buttons; OnUpdate then reads the manager's state, picks the buttons to show and
 * calls Fill when the prizes have to change. Begin and Watch ask the manager for a result, and
 * RotatingTurntable turns the wheel to a prize that is already drawn. The manager holds the state
 * of the game, while the fields here only remember what is on show.
 */
using static Engine.Anchor;
using Names = Trovano.ThinkingDataLuckyDrawConstants;

namespace Trovano;

/// <summary>The page of the wheel, with the gift for many turns and the buttons that turn the wheel.</summary>
sealed partial class LuckyDrawMainUI : WindowScreen
{
    /// <summary>
    /// Wide also places the two round buttons: they stand 340 / 2 + 82 = 252 to the left and right
    /// of the centre.
    /// </summary>
    const float TitleSize = 68, Wide = 340, WheelAt = 330;

    /// <summary>In a wide window everything that is usually above and below the wheel stands beside it.</summary>
    const float HeadFrom = 648, FootTo = 574, High = 588;

    static readonly Purse[] purses = [Purse.Coins, new("ticketLucky", static () => Luck.GetDrawTicketNumber())];

    GameObject free = null!, ticket = null!, film = null!, alsoFilm = null!, wait = null!, help = null!, close = null!, luckyEvent = null!;
    LuckyWheel wheel = null!;
    /// <summary>
    /// Null before the first Fill, which differs from both true and false, so the wheel is filled
    /// even without an event.
    /// </summary>
    bool? isEvent;
    string waits = "";

    static LuckyDrawManager Luck => LuckyDrawManager.Instance;

    [Template("Ostrix/Prefabs/UI/LuckyDrawSystem/LuckyDrawSystem")]
    static GameObject Build()
    {
        var root = Stage<LuckyDrawMainUI>(Hue.Violet, purses, 690, static ui => [LuckyWheel.Build().At(Bottom, 0, WheelAt).Is(out ui.wheel)]);
        var ui = root.Get<LuckyDrawMainUI>()!;
        root.Find("Stage")!.InWide(Left, WheelAt - 20, WheelAt + LuckyWheel.Across + 40);
        root.With(
            Kit.Text("Title", "", Theme.Hero.At(TitleSize) with { Arc = 1500 }).BestFit()
                .Term("luckTitle").At(Bottom, 0, 992, 640, 84).InWide(Right, HeadFrom, HeadFrom + High),
            LuckyDrawEventUI.Build().At(Bottom, 0, 1092, 560, 104).InWide(Right, HeadFrom, HeadFrom + High).Is(out ui.luckyEvent),
            LuckyGiftUI.Build().At(Bottom, 0, 166, 560, 104).InWide(Right, FootTo - High, FootTo),
            Kit.Box("Turns").Fill().InWide(Right, FootTo - High, FootTo).With(Kit.Panel("Footer", Look.LowerBar).Wide(Bottom, 0, Pages.FooterHeight).With(
                Kit.RoundButton("Prizes", Hue.Pale, "question").At(Bottom, -Wide / 2 - 82, 20, 84, 84)
                    .OnClick(ui, static _ => Luck.ShowPrizes()).Is(out ui.help),
                Turn("Free", Hue.Green, "gift").Term("luckFree").OnClick(ui, static _ => Begin(LuckyDrawAdType.FreeObtain)).Is(out ui.free),
                Turn("Ticket", Hue.Gold, "ticketLucky").Term("luckTurn").OnClick(ui, static _ => Begin(LuckyDrawAdType.TicketObtain)).Is(out ui.ticket),
                Turn("Film", Hue.Violet, FilmSign.Video).ForFilms().Term("luckTurn").OnClick(ui, static _ => Watch()).Is(out ui.film),
                Turn("Wait", Hue.Grey, "stopwatch").OnClick(ui, static _ => AudioGlobal.UIClickDisabled()).Is(out ui.wait),
                FilmButton.Round("AlsoFilm", 84).At(Bottom, Wide / 2 + 82, 20).OnClick(ui, static _ => Watch()).Is(out ui.alsoFilm))));
        // Not built above but found by name in what Stage returns; OnUpdate relies on it.
        ui.close = root.Find("Close")!;
        return root;
    }

    /// <summary>
    /// All four share one place and start hidden; OnUpdate shows at most one of them.
    /// </summary>
    static GameObject Turn(string name, Hue hue, string icon) =>
        Kit.Button(name, hue, "", icon, "", Theme.Big.At(36)).Main().At(Bottom, 0, 26, Wide, 112).Hidden();

    public override void OnStart()
    {
        // Sets the buttons and fills the wheel at once, before the report asks for the free turn.
        OnUpdate();
        if (Luck.IsCanFreeObtain()) Report.Event(Names.BUFF, (Names.FREE_GACHA, Names.DISPLAY));
    }

    /// <summary>Shows the best way to turn as the main button: free, else with a ticket, else for a film.</summary>
    public override void OnUpdate()
    {
        // A free turn rules out the others. With both a ticket and a film ready, the ticket gets
        // the main button and the film the small round one.
        bool turns = Luck.IsTurning, isFree = Luck.IsCanFreeObtain(), hasTicket = !isFree && Luck.IsCanDrawTicket();
        bool hasFilm = !isFree && Luck.IsCanDraw() && AdManager.Instance.IsVideoAdReady();
        (free.On, ticket.On, film.On, alsoFilm.On) = (isFree, hasTicket, hasFilm && !hasTicket, hasFilm && hasTicket);
        wait.On = !turns && !isFree && !hasTicket && !hasFilm;
        // The player can't open the list or use the close button while the wheel turns.
        help.On = close.On = !turns;
        if (turns) return;
        if (isEvent != Luck.IsLuckyDrawEventEnable()) Fill();
        wheel.Cover(isFree ? static row => row.buffType == LuckyDrawBuffType.Reward : static _ => false);
        string left = Luck.IsUnlimited() ? "" : Texts.Format("luckTurnsLeft", Luck.GetRemainCount());
        free.Sub.Value = ticket.Sub.Value = film.Sub.Value = left;
        if (wait.On) ShowWait(left);
    }

    /// <summary>Puts the current prizes on the wheel. Called again when a lucky event begins or ends while the page is open.</summary>
    void Fill()
    {
        // The strip compares two rewards, so it stays hidden if the event has fewer.
        bool isOn = Luck.IsLuckyDrawEventEnable();
        (isEvent, luckyEvent.On) = (isOn, isOn && Luck.GetLuckyDrawEventReward().Count > 1);
        wheel.Fill([.. Luck.LuckyDrawList.Where(static row => row.IsEnable())], isOn);
    }

    void ShowWait(string left)
    {
        // Two things can block a turn: the last effect still runs, counted in minutes and seconds,
        // or the wait is for new turns.
        bool lasts = Luck.IsBuffDuration();
        string time = lasts ? OstrixGameUtils.GetMS(Luck.GameData.BuffSecondsLeft) : OstrixGameUtils.GetDHM(LuckyDrawManager.SecondsToNewTurns, 2);
        // Skips the labels until the visible time changes, as this runs on every update.
        if (time == waits) return;
        (waits, wait.Label.Value, wait.Sub.Value) = (time, time, lasts ? Texts.Get("luckStillLasts") : Texts.Get("luckNewTurns"));
    }

    static void Begin(LuckyDrawAdType by)
    {
        // The order matters: the result is drawn only if the turn is still allowed, and a refused
        // draw leaves the hint, the guide and the report alone.
        bool isFree = by == LuckyDrawAdType.FreeObtain;
        if (!(isFree ? Luck.IsCanFreeObtain() : Luck.IsCanDrawTicket()) || !Luck.SetLuckdrawResult(isFree, by)) return;
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.RouletteTicketSpin);
        // Only a turn with a ticket ends the guide; LuckyDrawTicketUI reads this flag to decide on
        // its hints.
        if (!isFree) Luck.GameData.IsNeedGuide = false;
        Report.Event(Names.BUFF, (Names.FREE_GACHA, isFree ? Names.CLICK : Names.TICKRT));
    }

    /// <summary>
    /// The draw is handed over as a callback, so the film's turn is not taken here directly.
    /// </summary>
    static void Watch() => AdManager.Instance.GiveForVideo("video_gacha", static () => Luck.SetLuckdrawResult(false, LuckyDrawAdType.ObtainVideo));

    /// <summary>
    /// Hands SaveBuffData to the wheel to call; Close calls it too, so one turn can reach it by
    /// both ways.
    /// </summary>
    public void RotatingTurntable(LuckyDrawData won) => wheel.Turn(won, Luck.SaveBuffData);
}
