/*
 * Builds the lobby as a stage with the rider's film above a drawer that holds three choices and
 * the start button. Enabling it fills the cards, starts a routine that checks the tickets each
 * second, starts the payout of an earlier season and asks the server for news. Changes of the ride
 * come back as an event and run RefreshUI again, so other windows need not call this one. StartPVP
 * either opens the ticket window or hands over to the matching of PVPManager.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The lobby, where races begin: the rider in the light, what he rides and wears, and how many tickets are left.</summary>
public sealed class PVPMainUI : WindowScreen
{
    /// <summary>
    /// These numbers tell ShowChangeRunInfoUI which choice to open, so they must agree with what it
    /// expects. The cards stand in another order: animal, hat, map.
    /// </summary>
    const int Hats = 0, Animals = 1, Maps = 2;
    /// <summary>
    /// Used for the drawer and also as the film's distance from the bottom, so that the rider
    /// stands on the drawer's edge.
    /// </summary>
    const float Foot = 494;

    /// <summary>
    /// The count is read through a function, so the purse asks for the present number instead of
    /// keeping the one from start-up.
    /// </summary>
    public static readonly Purse Tickets = new("ticketRace", static () => PVPManager.Instance.data.PlayTimesLeft);
    static readonly Purse[] purses = [Purse.Coins, Tickets];

    Text startText = null!, startUpdateTimer = null!, animalTxt = null!, hatTxt = null!, mapTxt = null!;
    Image animalImg = null!, hatImg = null!, mapImg = null!;
    Film film = null!;
    /// <summary>
    /// The object of startUpdateTimer itself, caught a second time in Build. Switching it off hides
    /// the countdown.
    /// </summary>
    GameObject timer = null!;
    /// <summary>
    /// Animal and hat that the film showed last, joined by a space. RefreshUI compares against it.
    /// </summary>
    string shown = "";
    Routine? payout;

    public GameObject btnStart = null!, btnAnimal = null!, btnProfile = null!;

    static PVPManager Races => PVPManager.Instance;
    static PVPDataController Data => Races.data;
    static PVPUIController Ui => Races.ui;

    [Template("Ostrix/Prefabs/UI/PVP/PVPMainUI")]
    static GameObject Build() => Stage<PVPMainUI>(Hue.Blue, purses, 800, static ui =>
    [
        PVPPlayerSelfUI.Build().At(TopLeft, 20, -94, 560, 116).OnClick(ui, static _ => Ui.ShowPlayerInfoUI()).Is(out ui.btnProfile)
            .With(Marks.Count(static () => Races.PrizesToTake).At(TopRight, -8, -8)),
        Film.Of("Rider", 566, setup: static f => (f.Podium, f.TurnedDegrees, f.Above) = (Hue.Blue, 212, 0.01f)).At(Bottom, -30, Foot).Is(out ui.film),
        Kit.Column("More", 14).At(TopRight, -18, -236, 84, 300).With(
            Kit.RoundButton("Friends", Hue.Pale, "people", 80).OnClick(ui, static _ => Ui.ShowPlayerFriendUI())
                .With(Marks.Count(static () => Races.friendNetController.Waiting).At(TopRight, -6, -6)),
            Kit.RoundButton("Rules", Hue.Pale, "info", 80).OnClick(ui, static _ => Ui.ShowRuleUI()),
            Kit.RoundButton("Tickets", Hue.Gold, "ticketRace", 80).OnClick(ui, static _ => Ui.ShowTicketUI())),
    ], static ui => Pages.Drawer(Foot,
        Kit.Text("Title", "", Theme.Head.At(27)).Term("PvPRaceWith").Wide(Top, -26, 38, 26, 26),
        Kit.Row("AnimalHat", 14).Wide(Top, -74, 222, 26, 26).With(
            Choice("BtnAnimal", "PvPAnimal", out ui.animalImg, out ui.animalTxt).OnClick(ui, static _ => Ui.ShowChangeRunInfoUI(Animals)).Is(out ui.btnAnimal),
            Choice("BtnHat", "PvPHat", out ui.hatImg, out ui.hatTxt).OnClick(ui, static _ => Ui.ShowChangeRunInfoUI(Hats)),
            Choice("BtnMap", "PvPTrack", out ui.mapImg, out ui.mapTxt).OnClick(ui, static _ => Ui.ShowChangeRunInfoUI(Maps))),
        Kit.Text("Timer", "", Theme.Small.At(22)).Wide(Bottom, 160, 28, 26, 26).Is(out ui.startUpdateTimer).Is(out ui.timer),
        Pages.Footer(
            Kit.Button("StartButton", Hue.Green, "", "finish", "", Theme.Big).Term("PvPRace").OnlyOnceSeen()
                .OnClick(ui, static s => s.StartPVP()).Is(out ui.btnStart),
            width: 360)));

    /// <summary>A card with the present choice. The sign in its corner says that it can be changed.</summary>
    static GameObject Choice(string name, string term, out Image picture, out Text chosen) =>
        Kit.Panel(name, Look.Card).And<PressedSmaller>().And<Button>().With(
            Kit.Panel("Ground", Look.Picture).Wide(Top, -8, 140, 8, 8).With(Kit.Icon("Picture", "paw", 124).At(Centre).Is(out picture)),
            Kit.Text("Name", "", Theme.Head.At(23), wraps: true).Wide(Bottom, 30, 36, 8, 8).Is(out chosen),
            Kit.Text("What", "", Theme.Small.At(19)).Term(term).Wide(Bottom, 8, 26, 8, 8),
            Kit.Panel("Change", Look.Disc, Hue.Blue).At(TopRight, 6, 6, 46, 46).With(Kit.Icon("Sign", "swap", 30).At(Centre, 0, 1)));

    public override void OnCreate()
    {
        this.HearsWhenShown(PVPDataController.PVP_RIDE_INFO_CHANGE, OnRideInfoChange);
        // After the end of a month, the server's answer tells only now what that month still owes.
        this.HearsWhenShown(PVPDataController.PVP_PLAYER_INFO_CHANGE, Pay);
    }

    public override void OnEnable()
    {
        // Must come before RefreshUI, which writes the ticket text into startText.
        startText = btnStart.Sub;
        RefreshUI();
        Run(CountTickets());
        Pay();
        Races.CatchUpWithTheServer();
        // A rival may have sent a request after the last race.
        Races.friendNetController.GetApplyFriendList(null);
        Report.Event(PvPConstants.EVENT_ID, (PvPConstants.PVP_PAGE, "display"));
    }

    void OnRideInfoChange(EventData? data) => RefreshUI();

    void Pay()
    {
        // Pay runs on enabling and again when player info changes. The earlier routine is stopped
        // first, so that two payouts from here do not overlap.
        payout?.Stop();
        payout = Run(Races.PayPreviousSeason());
    }

    public void RefreshUI()
    {
        Show(Data.StartingAnimal, RewardType.Animal, animalImg, animalTxt);
        Show(Data.StartingHat, RewardType.Hat, hatImg, hatTxt);
        Show(Data.StartingArea, RewardType.UnlockArea, mapImg, mapTxt);
        UpdatePlayTime(0);
        // The map is left out because the rider looks the same on each track. A new map or ticket
        // count therefore changes the texts but does not start the film anew.
        string now = $"{Data.StartingAnimal} {Data.StartingHat}";
        if (now == shown) return;
        shown = now;
        film.Show(RaceCast.Player);
    }

    static void Show(string id, RewardType type, Image picture, Text name)
    {
        picture.Enabled = id != "";
        // An empty id gives a dash and no picture. An area is named by a text key, so id "3" looks
        // up "area3"; other things take the description of a reward of one piece, or stay blank if
        // none can be made.
        name.Value = id == "" ? "–" : type == RewardType.UnlockArea ? Texts.Get("area" + id) : RewardInfo.Create(type, id, 1)?.GetRewardsDesc(false) ?? "";
        if (id != "") RewardManager.Instance.SetIconSprite(picture, id, type);
    }

    /// <summary>Only changes the text on the button.</summary>
    void UpdatePlayTime(int delta) => startText.Value = Texts.Format("PvPStart", PVPDataController.TicketsText(delta));

    Steps CountTickets()
    {
        // The first pass compares the number with itself, so nothing is updated on opening.
        int counted = Data.PlayTimesLeft;
        while (true)
        {
            // Another ticket has come back.
            if (counted != Data.PlayTimesLeft) Data.UpdatePlayTime(0, save: false);
            // Read again after the update, so that one change is handled once: with 3 counted and
            // 4 left, the update runs, 4 is kept, and the next second finds no difference.
            counted = Data.PlayTimesLeft;
            // With a pass the line shows how long the pass still runs, otherwise the wait for the
            // next ticket. With full tickets and no pass there is nothing to wait for, so it is
            // hidden.
            timer.On = Data.HasPass || Data.PlayTimesLeft < PVPDataController.PVP_MAX_PLAY_TIMES;
            startUpdateTimer.Value = Data.HasPass
                ? OstrixGameUtils.GetLeftTimeStr(Data.PlayUnlimitTime)
                : Texts.Format("PvPStartCD", OstrixGameUtils.GetDHM(Data.GetPlayNextUpdateTime(), 2));
            yield return RealSeconds(1);
        }
    }

    public void StartPVP()
    {
        if (!Data.MayRace)
        {
            Ui.ShowTicketUI();
            return;
        }
        // Shows the ticket as spent before matching begins. Only the text changes here; if no
        // matching window is there afterwards, the text goes back to the real count.
        UpdatePlayTime(-1);
        Races.StartMatching();
        if (Ui.MatchingUI is null) UpdatePlayTime(0);
    }

    /// <summary>After a race, closing the lobby leads home.</summary>
    public override void Close()
    {
        // Without this a second call while the window closes would start the way home and the
        // report again.
        if (IsClosing) return;
        base.Close();
        if (GM.Instance.gameState == GameState.Game)
        {
            GM.Instance.TransitionGameToZoo();
            Data.OfferOthers();
        }
        if (Data.PlayCount == 1) Report.Step(ThinkingDataTutorialConstants.PVP_FIRST_EXIT);
    }
}
