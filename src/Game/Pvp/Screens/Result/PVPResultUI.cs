using static Engine.Anchor;

namespace Trovano;

/// <summary>The result of a race: the first three on their steps, everybody's metres, the points of the season, and a button for the next race.</summary>
public sealed class PVPResultUI : WindowScreen
{
    const float Foot = 650;
    const int Victory = 2;

    static readonly Purse[] purses = [Purse.Coins, PVPMainUI.Tickets];

    Text rankTitle = null!, waiting = null!, remark = null!;
    GameObject content = null!, drawer = null!, rankContainer = null!, steps = null!,
        replay = null!, shareBtn = null!, confetti = null!, bar = null!, photo = null!;

    public GameObject btnHome = null!;

    static PVPManager Races => PVPManager.Instance;
    static PVPDataController Data => Races.data;

    [Template("Ostrix/Prefabs/UI/PVP/PVPResultUI")]
    static GameObject Build() => Stage<PVPResultUI>(Hue.Violet, purses, 900, static ui =>
    [
        Kit.Text("Waiting", "", Theme.Label.At(38)).Term("Loading").At(Bottom, 0, 560, 600, 60).Is(out ui.waiting),
        Kit.Box("Content").Fill().With(
            Kit.Box("Confetti").Fill().And<Confetti>(static c => c.Pieces = 70).Is(out ui.confetti),
            Kit.Text("Title", "", Theme.Hero.At(68) with { Arc = 1500 }).At(Bottom, 0, 1098, 660, 92).Is(out ui.rankTitle),
            Kit.Box("Steps").Fill().Is(out ui.steps),
            Kit.Box("Photo").At(BottomRight, -24, 1000, 112, 112).Is(out ui.photo),
            Kit.RoundButton("Share", Hue.Blue, "share", 72).At(BottomLeft, 24, 1018).OnClick(ui, static s => s.ButtonShare()).Is(out ui.shareBtn))
            .Is(out ui.content),
    ], static ui => Pages.Drawer(Foot,
        Kit.Column("Ranks", 8).Fill(24, 26, 24, 238).Is(out ui.rankContainer),
        Kit.Text("Remark", "", Theme.Body.At(24)).Wide(Bottom, 180, 44, 26, 26).BestFit().Is(out ui.remark),
        Kit.Box("Season").Wide(Bottom, 174, 60, 44, 44).Is(out ui.bar),
        Pages.Footer(Kit.Button("Replay", Hue.Green, "", null, "", Theme.Big.At(38)).Term("PvPAgain")
            .Spends().AfterRide().OnClick(ui, static s => s.ButtonReplay()).Is(out ui.replay),
            Kit.RoundButton("Button_Home", Hue.Pale, "home").OnlyOnceSeen().ComesFirst().OnClick(ui, static s => s.ButtonHome()).Is(out ui.btnHome),
            Kit.RoundButton("Lobby", Hue.Blue, "finish").OnlyOnceSeen().OnClick(ui, static s => s.ButtonBattleRoom()), 340)).Is(out ui.drawer))
        .Set<PVPResultUI>(static ui => ui.Object.Find("Close")!.OnlyOnceSeen());

    public override void OnCreate() => this.HearsWhenShown(PVPDataController.PVP_RIDE_INFO_CHANGE, ShowTickets);
    public override void OnEnable() => ShowTickets();

    void ShowTickets() => replay.Sub.Value = Texts.Format("PvPBtnReplay", PVPDataController.TicketsText(0));

    public void ShowWaitForResult() => (content.On, drawer.On, waiting.Object.On) = (false, false, true);

    public void ShowResult()
    {
        (content.On, drawer.On, waiting.Object.On) = (true, true, false);
        if (Races.record is not { data: { } own } recorder) return;
        bool won = !Races.IsAlone && own.rank <= Victory;
        rankTitle.Value = Races.IsAlone ? Texts.Format("PvPAloneMetres", own.distance) : Texts.Get($"PvPResult{own.rank}");
        confetti.On = won;
        shareBtn.On = OnlineParameter.ShareEnable();
        remark.Value = Texts.Get(Races.IsAlone ? "PvPAloneResult" : Races.HasSentResult ? "" : "PvPNotSent");
        var tracks = Races.trackList.ToList();
        rankContainer.Refill(recorder.sortedResult.Select((ride, place) => Row(ride, place + 1, ride == own, tracks)));
        steps.Refill(recorder.sortedResult.Take(3).Select((ride, place) => Step(ride, place + 1, ride == own)));
        bar.Refill(remark.Value == "" ? [SeasonBar.Build(Races)] : []);
        ShowPhoto();
        if (won) DailyMissionManager.Instance.AddProgress(DailyMissionType.PVPWiner, 1, false);
    }

    void ShowPhoto()
    {
        if (PVPRecordController.GetPicture() is not { } picture) return;
        var frame = Kit.Panel("Frame", Look.Card, radius: 14).Fill().With(Kit.Icon("Picture", "paw").Fill(8, 8, 8, 8).Set<Image>(i => i.Sprite = new(picture)));
        if (shareBtn.On) frame.And<PressedSmaller>().OnClick(this, static s => s.ButtonShare());
        photo.Refill([frame]);
        photo.LocalEuler = new(0, 0, 7);
    }

    static GameObject Row(PVPRecordData ride, int place, bool own, List<PVPResponseGetRaceRivalsTrackListItemData> tracks)
    {
        var who = own ? null : tracks.Find(track => track.track == ride.trackIndex);
        if (who is not null) tracks.Remove(who);
        var (clan, emblem) = own ? (Races.userData.ClanName, Races.userData.ClanAvatar) : (who?.clanName ?? "", who?.clanAvatar ?? "");
        return PVPLeaderboardItemUI.Row(place, ride.avatar, ride.playerName, clan, emblem, own, GhostLook.HueOf(ride.trackIndex)).With(
            Kit.Text("Distance", $"{ride.distance:N0} {Texts.Get("Meter")}", Theme.Head.At(27), Right).At(Right, own ? -24 : -88, own ? 12 : 0, 140, 36),
            own ? Kit.Text("Points", Texts.Format("PvPPointsWon", Races.PointsWon), Theme.Small.At(21), Right).At(Right, -24, -19, 160, 28) : null,
            own || who is null ? null : PVPLeaderboardItemUI.AddFriend(who.gameUserId)?.OnlyOnceSeen().At(Right, -12));
    }

    /// <summary>A rider on his step. A flag marks the player.</summary>
    static GameObject Step(PVPRecordData ride, int place, bool own)
    {
        const float width = 206;
        var (hue, x, height) = place switch { 1 => (Hue.Gold, 0f, 150f), 2 => (Hue.Blue, -222f, 104f), _ => (Hue.Orange, 222f, 70f) };
        return Kit.Box($"Step{place}").At(Bottom, x, Foot, width, 420).With(
            Kit.Panel("Block", Look.ButtonBody, hue, 18).At(Bottom, 0, -30, width, height + 30).With(
                Kit.Panel("Face", Look.ButtonFace, hue, 18).Fill(0, 0, 0, 8), Kit.Text("Place", $"{place}", Theme.Hero.At(58).On(hue)).At(Top, 0, -6, 120, 66)),
            Film.Of("Rider", 316, () => RaceCast.Of(ride), static f => (f.TurnedDegrees, f.Above) = (208, 0.01f)).At(Bottom, 0, height - 48),
            own ? Kit.Flag(Texts.Get("PvPYou"), Hue.Blue).At(Bottom, -56, height + 214) : null);
    }

    public void ButtonReplay()
    {
        if (!Data.MayRace) Races.ui.ShowTicketUI();
        else if (OstrixSDKManager.HasNetwork()) Races.StartMatching();
        else OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
    }

    public void ButtonBattleRoom()
    {
        Data.OfferOthers();
        Races.ui.ShowMainUI();
        base.Close();
    }

    public void ButtonHome()
    {
        base.Close();
        GM.Instance.TransitionGameToZoo();
        Data.OfferOthers();
    }

    /// <summary>Shares the photo that is shown here. Without one it is the picture of the last fall.</summary>
    public void ButtonShare()
    {
        var sharing = ShareManager.Instance;
        string words = Texts.Format("shareDes", Races.record!.data!.distance, sharing.GetAppName());
        if (Files.Exists(PVPRecordController.PICTURE_FILENAME))
            sharing.SharePicture(PVPRecordController.PICTURE_FILENAME, words, ShareManager.ShareType.pvp);
        else sharing.Share(Texts.Get("Share"), words, ShareManager.ShareType.pvp, null);
    }

    /// <summary>The back key leads home too.</summary>
    public override void Close()
    {
        if (content.On && GM.Instance.gameState == GameState.Game) ButtonHome();
        else if (GM.Instance.gameState != GameState.Game) base.Close();
    }
}
