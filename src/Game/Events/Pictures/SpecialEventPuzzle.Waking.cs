namespace Trovano;

// A full picture comes to life: its animal steps out and moves in.
public sealed partial class SpecialEventPuzzle
{
    const string Source = "puzzle";

    [Reported]
    static int PicturesAlive => (SpecialEventManager.Existing?.Festival as SpecialEventPuzzle)?.Pictures.Count(static picture => picture.IsAlive) ?? 0;

    /// <summary>A full picture that has not come to life yet. The home button asks for this all the time, so it allocates nothing.</summary>
    PuzzlePicture? Full
    {
        get
        {
            foreach (var picture in Pictures)
                if (!picture.IsAlive && IsFull(picture)) return picture;
            return null;
        }
    }

    public override int ThingsToTake => base.ThingsToTake + (Full is null ? 0 : 1);

    public override SpecialEventPageUI? ShowMenuUI(string tab, int reminSeconds)
    {
        NameNextPicture();
        return base.ShowMenuUI(tab, reminSeconds);
    }

    /// <summary>
    /// A player who comes home with the last piece is shown the full picture. It comes to life also when he closes the page before that.
    /// </summary>
    public static Steps PopupQueue()
    {
        if (SpecialEventManager.Instance.GetEvent<SpecialEventPuzzle>() is not { Full: { } full } festival || !festival.IsEventUnlocked()) yield break;
        var page = festival.ShowMenuUI("", 0);
        while (page is { Alive: true, Object.Shown: true }) yield return NextFrame;
        if (full.IsAlive || GM.Instance.gameState != GameState.Zoo) yield break;
        var waking = festival.Run(festival.ComeToLife());
        while (!waking.Done) yield return NextFrame;
    }

    /// <summary>
    /// Everything goes into one save. If the game is closed while the picture comes to life, the player finds its animal at the next start.
    /// </summary>
    /// <returns>Null if no picture is full.</returns>
    internal (PuzzlePicture Picture, List<OwedReward> Promised)? WakeUp()
    {
        if (Full is not { } picture) return null;
        // Surplus pieces fit into the next picture.
        tokensCollected.Value += picture.Own - picture.Pieces;
        picture.IsAlive = true;
        var promised = RewardManager.Instance.Owe(Source, picture.Reward is { } animal ? [animal] : []);
        NameNextPicture();
        Cloud.Provider.Storage.Save();
        return (picture, promised);
    }

    readonly GameWindow waking = new("PictureWaking");

    /// <summary>Shows how a full picture comes to life, and then welcomes its animal like any other.</summary>
    internal Steps ComeToLife()
    {
        if (WakeUp() is not var (picture, promised)) yield break;
        // In a later year the player may own all these animals. Then he gets something else, without this show.
        bool isAnimal = promised is [{ Reward.Type: RewardType.Animal }];
        if (isAnimal) waking.Open<PictureWakingScreen>()?.Show(picture, promised[0].Reward);
        while (waking.IsOpen) yield return NextFrame;
        yield return All(RewardManager.Instance.PresentAll(promised, useRewardUI: !isAnimal, showAni: true, null));
    }

    // At the festival's end.

    /// <summary>Pieces of a picture that stays unfinished can still fill the others.</summary>
    protected override IEnumerable<string> WorthOf(int tokens)
    {
        foreach (var picture in Pictures)
            if (picture.IsAlive) continue;
            else if (tokens >= picture.Missing)
            {
                tokens += picture.Own - picture.Pieces;
                yield return picture.RewardId;
            }
            else tokens += picture.Own;
        foreach (string coins in base.WorthOf(tokens)) yield return coins;
    }

    protected override void CountAsPaid()
    {
        string[] paid = [.. WorthOf(tokensCollected.Value + (MissionCtr?.TokensUnfetched ?? 0))];
        foreach (var picture in Pictures)
        {
            picture.IsAlive |= paid.Contains(picture.RewardId);
            picture.Own = 0;
        }
        base.CountAsPaid();
    }
}
