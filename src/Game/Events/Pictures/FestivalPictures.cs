using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The pictures of a festival: large the one that is being filled, and small the others below it. A press on a small one makes it large.
/// Pieces that were found since the player last looked fall into their places.
/// </summary>
sealed class FestivalPictures : SpecialEventUIBase
{
    const float AboutHeight = 82, OthersHeight = 122, OtherWidth = 150, Gap = 14;
    const float FillSeconds = 1.6f, SlowestPieces = 9, SecondsBetweenTicks = 0.07f, Breath = 0.5f;

    Painting painting = null!;
    Text about = null!;
    GameObject bar = null!, piece = null!, others = null!;

    /// <summary>The picture that the player has pressed; null shows the one that is being filled.</summary>
    PuzzlePicture? chosen;

    SpecialEventPuzzle Festival => (SpecialEventPuzzle)specialEvent;

    public static GameObject Build()
    {
        var sheet = Pages.Sheet("Pictures");
        var own = sheet.Add<FestivalPictures>();
        return sheet.With(Pages.Spread(Gap, left: [0],
            Kit.Box("Painting").And<Painting>().Is(out own.painting),
            Kit.Panel("About", Look.Card, radius: 24).Sized(0, AboutHeight).With(
                Kit.Text("Name", "", Theme.Head.At(26), wraps: true).BestFit().Wide(Top, -7, 32, 20, 20).Is(out own.about),
                Kit.Bar("Bar", 0, Hue.Violet).Wide(Bottom, 10, 30, 74, 24).Is(out own.bar),
                Kit.Icon("Piece", "puzzle", 52).At(BottomLeft, 16, 2).Is(out own.piece)),
            Kit.Row("Others", Gap, Centre).Sized(0, OthersHeight).Is(out own.others)).Fill(16, 16, 16, 14));
    }

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        OnEnable();
    }

    /// <summary>Also called when the player comes back from the missions, which may have paid pieces.</summary>
    public override void OnEnable()
    {
        if (specialEvent is null || !Object.Shown) return;
        LookAt(null);
    }

    void LookAt(PuzzlePicture? picture)
    {
        chosen = picture;
        StopRoutines();
        Run(Fill());
    }

    Steps Fill()
    {
        if ((chosen ?? Festival.Shown) is not { } picture) yield break;
        int pieces = Festival.PiecesIn(picture);
        painting.Show(picture);
        others.Refill(Festival.Pictures.Where(other => other != picture).Select(Other));
        painting.Found = picture.IsAlive ? pieces : Math.Min(picture.Seen, pieces);
        Tell(picture);
        double ticked = 0;
        for (float perSecond = MathF.Max(SlowestPieces, (pieces - painting.Found) / FillSeconds);
            painting.Found < pieces; painting.Found = MathF.Min(pieces, painting.Found + perSecond * Time.RealStep))
        {
            Tell(picture);
            if (Time.Real - ticked > SecondsBetweenTicks)
            {
                AudioGlobal.UICounterMini();
                ticked = Time.Real;
            }
            yield return NextFrame;
        }
        if (picture.IsAlive) yield break;
        Tell(picture);
        picture.Seen = pieces;
        if (pieces < picture.Pieces) yield break;
        AudioGlobal.UIMissionComplete();
        yield return RealSeconds(Breath);
        // This runs on the festival, so it goes on when this page closes and leads the player to the newcomer. An animal
        // without a place in the zoo is shown later.
        var waking = Festival.Run(Festival.ComeToLife());
        while (!waking.Done) yield return NextFrame;
        Run(Fill());
    }

    void Tell(PuzzlePicture picture)
    {
        bool isEnd = picture.IsAlive && chosen is null;
        bar.On = piece.On = !isEnd;
        if (isEnd)
        {
            about.Value = Texts.Get("picturesDone");
            about.Object.Fill(24, 6, 24, 6);
            return;
        }
        about.Object.Wide(Top, -7, 32, 20, 20);
        int found = (int)painting.Found;
        about.Value = picture.Reward is { } reward ? RewardManager.Instance.Describe(reward) : "";
        bar.Get<Bar>()!.Part = (float)found / picture.Pieces;
        bar.Find("Text")!.Get<Text>()!.Value = MissionRow.Tell(found, picture.Pieces);
    }

    GameObject Other(PuzzlePicture picture) => Kit.Box(picture.AnimalId).Sized(OtherWidth, OthersHeight).And<Painting>(p =>
    {
        p.Show(picture);
        p.Found = Festival.PiecesIn(picture);
    }).And<PressedSmaller>().OnClick(() => LookAt(picture)).With(picture.IsAlive ? Kit.Tick("Alive", 46).At(BottomRight, 6, -6) : null);
}
