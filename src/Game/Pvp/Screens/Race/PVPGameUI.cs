using static Engine.Anchor;

namespace Trovano;

/// <summary>A face for every racer goes along with him, and whoever is ahead lies on top.</summary>
[Order(110)]
public sealed class PVPGameUI : Component
{
    const float SecondsBetweenLooks = 0.5f, Face = 64, Level = 10;

    /// <summary>Metres over a rival's head; the player's own face is behind his steed, where it hides nothing.</summary>
    const float AboveRivals = 6.5f, BehindPlayer = -7;

    /// <summary>Of the picture: between which heights faces stand, and how much each takes with its metres.</summary>
    const float Lowest = 0.05f, Highest = 0.74f, Wide = 0.12f, High = 0.085f;

    const float StepsAsidePerSecond = 6;

    readonly List<PVPPlayerUI> players = [];
    float nextLook;

    [Template("Ostrix/Prefabs/UI/PVP/PVPGameUI")]
    static GameObject Build() => Kit.Box("PVPGameUI").Fill().And<PVPGameUI>();

    public override void OnEnable()
    {
        Object.SiblingIndex = 0;
        Object.Refill([]);
        players.Clear();
        var races = PVPManager.Instance;
        Add(races.userData.avatar, races.track, Player.Instance.Object);
        if (races.playback is not { } ghosts) return;
        for (int i = 0; i < ghosts.GetRecordsCount(); i++) Add(ghosts.GetRecord(i)!.avatar, ghosts.GetRecord(i)!.trackIndex, ghosts.GetPlayer(i)!.Object);
    }

    void Add(string avatar, int track, GameObject racer)
    {
        var face = PVPPlayerUI.Face("Face", Face, GhostLook.HueOf(track));
        var metres = Kit.Text("Metres", "", Theme.Number.At(22)).At(Bottom, 0, -26, 110, 28);
        var card = Object.Add(Kit.Box($"Racer{track}").Sized(Face, Face).With(face.Fill(), metres)).Add<PVPPlayerUI>(c =>
            (c.playerIcon, c.distance, c.PlayerTransform, c.Track) = (face.Find("Icon")!.Get<Image>()!, metres.Get<Text>(), racer, track));
        card.SetPlayerAvatar(avatar, nullable: true);
        players.Add(card);
    }

    static bool IsRiding => GM.Instance.gameState == GameState.Game && Player.Instance.state is not (PlayerState.waitingForStart or PlayerState.crashed)
        && AnimalCaptureController.Instance.currentState is not (CaptureState.captured or CaptureState.selfieTaken);

    public override void OnAfterUpdate()
    {
        bool seen = IsRiding;
        if (seen && Time.Now >= nextLook) Sort();
        for (int i = 0; i < players.Count; i++)
        {
            players[i].Object.On = seen;
            if (seen) Place(players[i], i);
        }
    }

    /// <summary>The farthest first; whoever is level keeps his place.</summary>
    void Sort()
    {
        nextLook = (float)Time.Now + SecondsBetweenLooks;
        for (int i = 1; i < players.Count; i++)
            for (int k = i; k > 0 && (int)((Ahead(players[k]) - Ahead(players[k - 1])) * Level) > 0; k--)
                (players[k], players[k - 1]) = (players[k - 1], players[k]);
        for (int i = players.Count - 1; i >= 0; i--) players[i].Object.SiblingIndex = int.MaxValue;
    }

    static float Ahead(PVPPlayerUI card) => card.PlayerTransform.Live?.Position.Z ?? 0;

    /// <summary>Whoever is behind the picture or far ahead has his face at its edge. None covers another: he steps aside, and back again.</summary>
    void Place(PVPPlayerUI card, int place)
    {
        if (Camera.Main is not { } camera || card.PlayerTransform.Live is not { } racer) return;
        bool own = racer == Player.Instance.Object;
        var at = racer.Position with { Y = own ? 0 : MathF.Max(racer.Position.Y, 0) + AboveRivals / 2 };
        if (own) at.Z += BehindPlayer;
        var seen = camera.ToViewport(at);
        if (seen.Z < 0) (seen.X, seen.Y) = (-seen.X, -seen.Y);
        float margin = 0.1f + 0.05f * place;
        var rect = card.Object.Rect;
        float x = Math.Clamp(seen.X, margin, 1 - margin), y = Math.Clamp(seen.Y, Lowest, Highest);
        card.Free = new(Beside(x, y, place), y);
        card.Aside += (card.Free.X - x - card.Aside) * MathF.Min(1, StepsAsidePerSecond * Time.Step);
        rect.AnchorMin = rect.AnchorMax = new(x + card.Aside, y);
    }

    /// <summary>Past everybody who stands there already, to the side where he is anyway, and never out of the picture.</summary>
    float Beside(float x, float y, int place)
    {
        const float edge = 0.2f, level = 0.01f;
        float side = x < edge ? 1 : x > 1 - edge ? -1 : 0;
        for (int i = 0; i < place; i++)
        {
            var other = players[i].Free;
            float apart = (other.Y - y) / High, room = MathF.Abs(apart) < 1 ? Wide * MathF.Sqrt(1 - apart * apart) : 0;
            if (MathF.Abs(other.X - x) >= room - 0.001f) continue;
            if (side == 0) side = MathF.Abs(x - other.X) > level ? MathF.Sign(x - other.X) : x < 0.5f ? 1 : -1;
            // Beside him may be somebody else.
            (x, i) = (other.X + side * room, -1);
        }
        return x;
    }
}
