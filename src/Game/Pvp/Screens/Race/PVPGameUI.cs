using static Engine.Anchor;

namespace Trovano;

/// <summary>A picture of each racer moves along with him. The one who is ahead lies on top.</summary>
[Order(110)]
public sealed class PVPGameUI : Component
{
    const float SecondsBetweenLooks = 0.5f, Face = 64, Level = 10;

    /// <summary>In metres: how high the picture stands over a rival's head.</summary>
    const float AboveRivals = 6.5f;

    /// <summary>The lowest and the highest place of the pictures, as shares of the window.</summary>
    const float Lowest = 0.05f, Highest = 0.74f;

    /// <summary>How much room each picture takes together with its metres.</summary>
    const float Wide = 112, High = 108;

    const float StepsAsidePerSecond = 6;

    readonly List<PVPPlayerUI> players = [];
    float nextLook;

    /// <summary>How far from the middle of the window a picture can stand.</summary>
    float side;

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
        foreach (var card in players) card.Object.On = seen;
        if (!seen) return;
        side = InWindow(1, 0).X - Wide / 2;
        PlaceAll();
        MakeRoom();
        foreach (var card in players) card.GetThere(StepsAsidePerSecond * Time.Step);
    }

    /// <summary>The farthest racer comes first. Racers who are level keep their order.</summary>
    void Sort()
    {
        nextLook = (float)Time.Now + SecondsBetweenLooks;
        for (int i = 1; i < players.Count; i++)
            for (int k = i; k > 0 && (int)((players[k].Metres - players[k - 1].Metres) * Level) > 0; k--)
                (players[k], players[k - 1]) = (players[k - 1], players[k]);
        for (int i = players.Count - 1; i >= 0; i--) players[i].Object.SiblingIndex = int.MaxValue;
    }

    /// <summary>
    /// Each picture stands over its racer. The player's own and those whom the camera has left behind stand in a row at the lower edge, in the order
    /// of their places.
    /// </summary>
    void PlaceAll()
    {
        if (Camera.Main is not { } camera) return;
        int inRow = 0;
        foreach (var card in players)
            if (IsInRow(card, camera)) inRow++;
        var at = new Vector2((1 - inRow) / 2f * Wide, InWindow(0, Lowest).Y);
        foreach (var card in players)
        {
            if (!IsInRow(card, camera)) card.Want(Over(card.PlayerTransform!.Position, camera), inRow: false);
            else
            {
                card.Want(at, inRow: true);
                at.X += Wide;
            }
        }
    }

    static bool IsInRow(PVPPlayerUI card, Camera camera) =>
        card.PlayerTransform.Live is not { } racer || racer == Player.Instance.Object || camera.ToViewport(racer.Position) is { Z: < 0 } or { Y: < Lowest };

    Vector2 Over(Vector3 racer, Camera camera)
    {
        var seen = camera.ToViewport(racer with { Y = MathF.Max(racer.Y, 0) + AboveRivals / 2 });
        var at = InWindow(seen.X, Math.Clamp(seen.Y, Lowest, Highest));
        return at with { X = Math.Clamp(at.X, -side, side) };
    }

    /// <summary>Converts a position in the window, given as shares of its size, to a position on this canvas, which may be narrower.</summary>
    Vector2 InWindow(float x, float y) => Object.Rect.ToLocal(new(x * Screen.Width, y * Screen.Height));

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

    void Part(PVPPlayerUI one, PVPPlayerUI other)
    {
        // Pictures that are nearly one behind the other keep their sides, or two racers who fight for a place would swap them all the time.
        const float level = 43;
        float apart = (one.Free.Y - other.Free.Y) / High, across = one.Wanted.X - other.Wanted.X;
        if (MathF.Abs(apart) >= 1) return;
        float before = one.Object.Rect.AnchoredPosition.X - other.Object.Rect.AnchoredPosition.X;
        float way = MathF.Sign(MathF.Abs(across) > level ? across : before != 0 ? before : one.Track - other.Track);
        float missing = Wide * MathF.Sqrt(1 - apart * apart) - way * (one.Free.X - other.Free.X);
        if (missing <= 0) return;
        one.Free.X = Math.Clamp(one.Free.X + way * missing / 2, -side, side);
        other.Free.X = Math.Clamp(other.Free.X - way * missing / 2, -side, side);
    }
}
