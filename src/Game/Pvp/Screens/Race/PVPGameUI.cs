using static Engine.Anchor;

namespace Trovano;

/// <summary>A picture of each racer moves along with him. The one who is ahead lies on top.</summary>
[Order(110)]
public sealed class PVPGameUI : Component
{
    const float SecondsBetweenLooks = 0.5f, Face = 64, Level = 10;

    /// <summary>In metres: how high the picture stands over a rival's head. The player's own stands behind his animal, where it hides nothing.</summary>
    const float AboveRivals = 6.5f, BehindPlayer = -7;

    /// <summary>As shares of the screen: between which heights the pictures stand, and how much room each takes together with its metres.</summary>
    const float Lowest = 0.05f, Highest = 0.74f, Wide = 0.155f, High = 0.085f;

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
        Add(races.userData.avatar, races.track, Player.Instance.Object, ride: null);
        if (races.playback is not { } ghosts) return;
        for (int i = 0; i < ghosts.GetRecordsCount(); i++)
            Add(ghosts.GetRecord(i)!.avatar, ghosts.GetRecord(i)!.trackIndex, ghosts.GetPlayer(i)!.Object, ghosts.GetRecord(i));
    }

    void Add(string avatar, int track, GameObject racer, PVPRecordData? ride)
    {
        var face = PVPPlayerUI.Face("Face", Face, GhostLook.HueOf(track));
        var metres = Kit.Text("Metres", "", Theme.Number.At(22)).At(Bottom, 0, -26, 110, 28);
        var card = Object.Add(Kit.Box($"Racer{track}").Sized(Face, Face).With(face.Fill(), metres)).Add<PVPPlayerUI>(c =>
            (c.playerIcon, c.distance, c.PlayerTransform, c.Track, c.Ride) = (face.Find("Icon")!.Get<Image>()!, metres.Get<Text>(), racer, track, ride));
        card.SetPlayerAvatar(avatar, nullable: true);
        players.Add(card);
    }

    static bool IsRiding => GM.Instance.gameState == GameState.Game && Player.Instance.state is not (PlayerState.waitingForStart or PlayerState.crashed)
        && AnimalCaptureController.Instance.currentState is not (CaptureState.captured or CaptureState.selfieTaken);

    public override void OnAfterUpdate()
    {
        bool seen = IsRiding;
        if (seen && Time.Now >= nextLook) Sort();
        foreach (var card in players)
        {
            card.Object.On = seen;
            if (seen) card.Wanted = card.Free = PlaceOf(card);
        }
        if (!seen) return;
        MakeRoom();
        foreach (var card in players) card.GetThere(StepsAsidePerSecond * Time.Step);
    }

    /// <summary>The farthest racer comes first. Racers who are level keep their order.</summary>
    void Sort()
    {
        nextLook = (float)Time.Now + SecondsBetweenLooks;
        for (int i = 1; i < players.Count; i++)
            for (int k = i; k > 0 && (int)((Ahead(players[k]) - Ahead(players[k - 1])) * Level) > 0; k--)
                (players[k], players[k - 1]) = (players[k - 1], players[k]);
        for (int i = players.Count - 1; i >= 0; i--) players[i].Object.SiblingIndex = int.MaxValue;
    }

    static float Ahead(PVPPlayerUI card) => card.PlayerTransform.Live?.Position.Z ?? 0;

    /// <summary>As shares of the screen. If the racer is behind the camera or far ahead, his picture stands at the edge.</summary>
    static Vector2 PlaceOf(PVPPlayerUI card)
    {
        const float edge = 0.1f;
        if (Camera.Main is not { } camera || card.PlayerTransform.Live is not { } racer) return card.Wanted;
        bool own = racer == Player.Instance.Object;
        var at = racer.Position with { Y = own ? 0 : MathF.Max(racer.Position.Y, 0) + AboveRivals / 2 };
        if (own) at.Z += BehindPlayer;
        var seen = camera.ToViewport(at);
        if (seen.Z < 0) (seen.X, seen.Y) = (-seen.X, -seen.Y);
        return new(Math.Clamp(seen.X, edge, 1 - edge), Math.Clamp(seen.Y, Lowest, Highest));
    }

    /// <summary>
    /// Moves pictures apart that would cover each other, both by half of the way. Where all four meet at the edge, this takes many rounds.
    /// </summary>
    void MakeRoom()
    {
        const int rounds = 40;
        for (int round = 0; round < rounds; round++)
            for (int i = 1; i < players.Count; i++)
                for (int k = 0; k < i; k++) Part(players[i], players[k]);
    }

    static void Part(PVPPlayerUI one, PVPPlayerUI other)
    {
        // Pictures that are nearly one behind the other keep their sides, or two racers who fight for a place would swap them all the time.
        const float level = 0.06f;
        float apart = (one.Free.Y - other.Free.Y) / High, across = one.Wanted.X - other.Wanted.X;
        if (MathF.Abs(apart) >= 1) return;
        float before = one.Object.Rect.AnchorMin.X - other.Object.Rect.AnchorMin.X;
        float side = MathF.Sign(MathF.Abs(across) > level ? across : before != 0 ? before : one.Track - other.Track);
        float missing = Wide * MathF.Sqrt(1 - apart * apart) - side * (one.Free.X - other.Free.X);
        if (missing <= 0) return;
        one.Free.X = Math.Clamp(one.Free.X + side * missing / 2, Wide / 2, 1 - Wide / 2);
        other.Free.X = Math.Clamp(other.Free.X - side * missing / 2, Wide / 2, 1 - Wide / 2);
    }
}
