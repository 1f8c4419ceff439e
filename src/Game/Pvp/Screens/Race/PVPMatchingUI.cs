using static Engine.Anchor;

namespace Trovano;

/// <summary>The search for rivals: one picture after the other appears, and then the countdown starts the race.</summary>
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
        Kit.Row("Players", 12).At(Bottom, 0, 590, 668, 236).With([.. Enumerable.Range(0, Places).Select(ui.Place)]),
        Kit.Text("Status", "", Theme.Label.At(36)).At(Bottom, 0, 500, 660, 50).BestFit().Is(out ui.txtStart),
        Kit.Text("Count", "", Theme.Hero.At(190)).At(Bottom, 0, 240, 400, 230).Is(out ui.count),
    ]).Set<PVPMatchingUI>(static ui => ui.Object.Find("Close")!.Leaves());

    GameObject Place(int i)
    {
        var face = PVPPlayerUI.Face("Face", 124);
        var name = Kit.Text("Name", "", Theme.Head.At(23)).Wide(Bottom, 24, 34, 8, 8).BestFit();
        return Kit.Panel("Player" + i, Look.Card).With(face.At(Top, 0, -22), name)
            .And<PVPPlayerUI>(p => players[i] = Filled(p, face.Find("Icon")!.Get<Image>()!, name.Get<Text>()!));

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
        Colour(players[0], Races.track);
        for (int i = 1; i < Places; i++) players[i].SetPlayerName("?");
        searching ??= Run(Search());
    }

    static void Colour(PVPPlayerUI card, int track) => card.playerIcon.Object.Parent!.Set<Panel>(p => p.Hue = GhostLook.HueOf(track));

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
            Colour(card, rival.trackIndex);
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
