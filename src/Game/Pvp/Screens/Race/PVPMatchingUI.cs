using static Engine.Anchor;

namespace Trovano;

/// <summary>The search for rivals: one racer after the other rides up to the start, and then the countdown begins.</summary>
public sealed class PVPMatchingUI : WindowScreen
{
    const float SpringSeconds = 0.35f;
    const int Places = 4, MostPoints = 4;

    readonly PVPPlayerUI[] players = new PVPPlayerUI[Places];
    Text txtStart = null!, count = null!;
    Routine? searching, loading;

    /// <summary>How many rivals the server has found; below 0 until it has answered.</summary>
    public int MatchingCount = -1;

    static PVPManager Races => PVPManager.Instance;

    [Template("Ostrix/Prefabs/UI/PVP/PVPMatchingUI")]
    static GameObject Build() => Stage<PVPMatchingUI>(Hue.Blue, [], 700, static ui =>
    [
        Kit.Grid("Players", 2, 0, 18).Fill(28, 104, 28, 326).Widened(0.8f).And<StartingPlaces>().With([.. Enumerable.Range(0, Places).Select(ui.Place)]),
        Kit.Text("Status", "", Theme.Label.At(40)).At(Bottom, 0, 252, 660, 56).BestFit().Is(out ui.txtStart),
        Kit.Text("Count", "", Theme.Hero.At(200)).At(Bottom, 0, 14, 400, 236).Is(out ui.count),
    ]).Set<PVPMatchingUI>(static ui => ui.Object.Find("Close")!.Leaves());

    GameObject Place(int i)
    {
        var face = PVPPlayerUI.Face("Face", 84);
        var name = Kit.Text("Name", "", Theme.Label.At(30));
        return Kit.Box("Player" + i).And<PVPPlayerUI>(p => players[i] = Filled(p, face.Find("Icon")!.Get<Image>()!, name.Get<Text>()!)).With(
            Kit.Panel("Card", Look.Showcase, Hue.Grey).At(Centre).With(
                Film.Of("Racer", StartingPlaces.Racer, setup: static f => f.TurnedDegrees = 206).At(Bottom, 0, StartingPlaces.RacerAt(1)),
                Kit.Panel("Plate", Look.ButtonFace, Hue.Grey, 26).Wide(Bottom, 0, StartingPlaces.Plate).With(name.Fill(14, 2, 14, 2).BestFit()),
                face.At(TopLeft, -8, 8)));

        static PVPPlayerUI Filled(PVPPlayerUI card, Image icon, Text name)
        {
            (card.playerIcon, card.playerName) = (icon, name);
            return card;
        }
    }

    public override void OnEnable()
    {
        var cards = Object.All<PVPPlayerUI>(hidden: true);
        for (int i = 0; i < Places; i++) players[i] = cards[i];
        players[0].SetPlayerAvatar(Races.userData.avatar, nullable: false);
        players[0].SetPlayerName(Races.userData.playerName);
        Enter(players[0], Races.track, RaceCast.Player);
        for (int i = 1; i < Places; i++) players[i].SetPlayerName("?");
        searching ??= Run(Search());
    }

    /// <summary>Shows the racer on his steed, in the colour of his lane.</summary>
    static void Enter(PVPPlayerUI card, int track, Func<GameObject> racer)
    {
        var hue = GhostLook.HueOf(track);
        foreach (var part in card.Object.All<Panel>()) part.Hue = hue;
        card.Object.Find("Card/Racer")!.Get<Film>()!.Show(racer);
    }

    Steps Search()
    {
        for (int points = 0; ; points = (points + 1) % (MostPoints + 1))
        {
            txtStart.Value = Texts.Get("PvPMatching") + " " + new string('.', points);
            yield return RealSeconds(1);
        }
    }

    public void WaitForLoadingRecords(Action callback)
    {
        loading?.Stop();
        loading = Run(Load(callback));
    }

    Steps Load(Action callback)
    {
        var ghosts = Races.playback!;
        double patience = Time.Real + Races.net.matchingTimeout;
        for (int i = 0; i < MatchingCount && Time.Real < patience; i++)
        {
            while (i < MatchingCount && ghosts.GetRecordsCount() <= i && Time.Real < patience) yield return NextFrame;
            if (ghosts.GetRecord(i) is not { } rival || i + 1 >= Places) continue;
            var card = players[i + 1];
            if (!card.SetPlayerAvatar(rival.avatar, nullable: true)) card.SetPlayerAvatar(rival.avatar = Races.data.RandomAvatar(), nullable: false);
            card.SetPlayerName(rival.playerName);
            Enter(card, rival.trackIndex, () => RaceCast.Of(rival));
            AudioGlobal.PlayerJump();
            card.Object.LocalScale = new(0.6f);
            Run(Auto.ScaleTo(card.Object, Vector3.One, SpringSeconds, Ease.BackOut));
            yield return RealSeconds(SpringSeconds);
        }
        searching?.Stop();
        txtStart.Value = Texts.Get(ghosts.GetRecordsCount() > 0 ? "PvPStarting" : "PvPAlone");
        for (int left = 3; left > 0; left--)
        {
            count.Value = $"{left}";
            count.Object.LocalScale = new(1.5f);
            Run(Auto.ScaleTo(count.Object, Vector3.One, SpringSeconds, Ease.BackOut));
            yield return RealSeconds(1);
        }
        callback();
    }

    /// <summary>The player goes back to the lobby before the race has begun.</summary>
    public override void Close()
    {
        Races.StopMatching();
        base.Close();
    }
}
