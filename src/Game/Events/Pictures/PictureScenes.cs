namespace Trovano;

/// <summary>The festival of pictures, from its first morning to its end.</summary>
sealed class PictureScenes : FestivalDayScenes
{
    static SpecialEventPuzzle Puzzle => (SpecialEventPuzzle)Festival!;

    [Scene] void Empty() => Look(0);
    [Scene] void SomePieces() => Look(97);
    [Scene] void SomePiecesGerman() => Look(97, "de");
    [Scene] void SomePiecesArabic() => Look(97, "ar");
    [Scene] void SomePiecesWide() => Look(97, size: (1280, 720));

    /// <summary>The newest pieces fall into their places.</summary>
    [Scene] void PiecesFall() => Open(Pictures, static () =>
    {
        Puzzle.Next!.Seen = 60;
        Fill(80);
    }, seconds: 7.2f);

    [Scene] void OneIsFull() => Look(120, alive: 1);
    [Scene] void AllAreFull() => Look(40, alive: 3);
    [Scene] void LastDay() => Open(LastOfPictures, static () => Fill(130), seconds: 10);

    /// <summary>The next day: a full picture that the player has not looked at yet, and pieces of the next one.</summary>
    [Scene]
    void End() => Open(Pictures, static () => new GameWindow("EventEnds").Open<EventEndsScreen>()!
        .Show(["festivalNamepictures"], RewardManager.Instance.GetRewards("zebra10", "coinx900")));

    [Scene]
    void PiecesAsAGift() => Open(Pictures, static () => RewardManager.Instance.HandleRewards("code",
        RewardManager.Instance.GetRewards("puzzle_zebra10x12", "special_tokenx20", "hat_easel"), null), seconds: 10);

    static string[] Painted => ["zebra10", "alligator9", "toucan9"];

    /// <summary>A full picture comes to life, and its animal steps over the frame.</summary>
    [Scene(ForEach = nameof(Painted))]
    void ComesToLife(string animal)
    {
        Open(Pictures, () =>
        {
            Puzzle.AddPuzzle(animal, Puzzle.Pictures.Find(picture => picture.AnimalId == animal)!.Pieces);
            Puzzle.Run(Puzzle.ComeToLife());
        }, seconds: 10.2f);
        Moments = (12, 0.36f);
    }

    void Look(int pieces, string? language = null, (int, int)? size = null, int alive = 0) => Open(Pictures, () =>
    {
        foreach (var picture in Puzzle.Pictures.Take(alive)) picture.IsAlive = true;
        Fill(pieces);
    }, language, size, seconds: 10);

    static void Fill(int pieces)
    {
        Puzzle.EarnTokens(pieces);
        Puzzle.ShowMenuUI("", 0);
    }
}
