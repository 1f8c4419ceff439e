namespace Game.Tests.Events;

/// <summary>The festival with pictures of animals. The player collects pieces, and a complete picture brings its animal.</summary>
public class PictureTests : FestivalGame
{
    const string First = "zebra10", Second = "alligator9";

    static SpecialEventPuzzle Pictures => (SpecialEventPuzzle)Festival;

    static bool Has(string animal) => ZooManager.Instance.HasAnimalById(animal);

    static int Coins => EconomyManager.Instance.CurrentMoney;

    static void Begin(string start = "zoo")
    {
        EnterTheZoo(start);
        Load(Record("Pictures2026", EventType.Puzzle));
        UIPopupManager.Instance.StaySilent();
    }

    static int PiecesOf(string animal) => Pictures.PiecesIn(Pictures.Pictures.Find(picture => picture.AnimalId == animal)!);

    static void AwaitTheWaking() => PlayUntil(static () => Scene.First<PictureWakingScreen>() is not null, atMost: 20);

    [Fact]
    public void A_full_picture_comes_to_life_and_its_animal_is_welcomed_in_its_pen()
    {
        Begin();
        int whole = Pictures.Next!.Pieces;
        Pictures.EarnTokens(whole - 1);
        Assert.Equal(0, Pictures.ThingsToTake - Pictures.MissionCtr!.ThingsToTake);
        Pictures.EarnTokens(1 + 20);
        Assert.Equal(1, Pictures.ThingsToTake - Pictures.MissionCtr!.ThingsToTake);
        Pictures.ShowMenuUI("", 0);
        AwaitTheWaking();
        // Pieces that are left over go to the next picture.
        Assert.Equal((whole, 20, Second), (PiecesOf(First), PiecesOf(Second), CheatOptions.Current.AddPuzzleId));
        PlayUntil(static () =>
        {
            Scene.First<PictureWakingScreen>()?.Close();
            return ZooAirshipManager.Instance.GetAirship()!.selectedEnclosure is { } pen && pen.animalMeta!.genusName == GenusName.zebra;
        }, atMost: 20);
        Assert.True(Has(First) && Scene.First<SpecialEventMenuUI_Generic>() is null or { IsClosing: true });
        NothingWentWrong();
    }

    /// <summary>He used to get nothing, and the page opened again after each ride.</summary>
    [Fact]
    public void Whoever_closes_a_full_picture_before_it_comes_to_life_gets_its_animal_all_the_same()
    {
        Begin();
        Pictures.EarnTokens(Pictures.Next!.Pieces);
        PlayUntil(static () => Scene.First<SpecialEventMenuUI_Generic>() is not null, atMost: 20);
        Assert.True(CloseOne());
        AwaitTheWaking();
        PlayUntil(static () =>
        {
            Scene.First<PictureWakingScreen>()?.Close();
            return ZooAirshipManager.Instance.GetAirship()!.selectedEnclosure is { } pen && pen.animalMeta!.genusName == GenusName.zebra;
        }, atMost: 20);
        Assert.True(Has(First));
        Assert.False(SpecialEventPuzzle.PopupQueue().MoveNext());
        NothingWentWrong();
    }

    [Fact]
    public void A_small_picture_that_is_pressed_is_shown_large()
    {
        Begin();
        Pictures.ShowMenuUI("", 0);
        Frames(60);
        var sheet = Scene.Root.All<FestivalPictures>()[0].Object;
        string Shown() => sheet.FindDescendant("About")!.Find("Name")!.Get<Text>()!.Value;
        string first = Shown();
        sheet.FindDescendant(Second)!.Get<Button>()!.Click.Invoke();
        Frames(5);
        Assert.NotEqual(first, Shown());
        // The picture that is being filled is one of the small ones now. A press on it leads back.
        sheet.FindDescendant(First)!.Get<Button>()!.Click.Invoke();
        Frames(5);
        Assert.Equal(first, Shown());
        NothingWentWrong();
    }

    /// <summary>The power fails before the player has looked at the picture, or while its animal comes to life.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Between_the_last_piece_and_the_animal_nothing_is_lost(bool hasLooked)
    {
        EnterTheZoo("late");
        Load(Record("Pictures2026", EventType.Puzzle));
        Pictures.AddPuzzle(First, Pictures.Next!.Pieces);
        if (hasLooked)
        {
            Pictures.Run(Pictures.ComeToLife());
            AwaitTheWaking();
            Assert.False(Has(First));
        }
        // If the animal were given twice it would bring another one.
        int animals = ZooManager.Instance.AnimalCountTotal_AlreadyGet() + 1;
        for (int start = 0; start < 2; start++)
        {
            Frames(2);
            ComeBack(daysLater: 20, Disk);
            TouchToStart();
            PlayUntil(static () => Has(First), atMost: 20);
            AnswerGreetings();
            Assert.Equal(animals, ZooManager.Instance.AnimalCountTotal_AlreadyGet());
        }
    }

    [Fact]
    public void Pieces_as_a_gift_go_into_their_picture_and_are_coins_where_there_is_none()
    {
        Begin();
        Give("puzzle_alligator9x12");
        Assert.Equal((0, 12), (PiecesOf(First), PiecesOf(Second)));

        // More pieces than the picture needs, and pieces of a picture that is already complete. They are used for the next one.
        Pictures.AddPuzzle(First, Pictures.Next!.Pieces + 5);
        Pictures.Run(Pictures.ComeToLife());
        Give("puzzle_zebra10x3");
        Assert.Equal(12 + 5 + 3, PiecesOf(Second));

        int coins = Coins;
        Give("puzzle_lion2x40");
        Assert.True(Coins > coins);
        coins = Coins;
        Load(Record("Halloween2026", EventType.Halloween));
        Give("puzzle_zebra10x40");
        Assert.True(Coins > coins);

        static void Give(string reward) => RewardManager.Instance.HandleRewards("code", [RewardManager.Instance.GetReward(reward)!], null);
    }

    /// <summary>Also checks that a clock that is ahead does not pay anything twice.</summary>
    [Fact]
    public void At_its_end_a_full_picture_gives_its_animal_and_pieces_of_the_next_are_coins()
    {
        EnterTheZoo("late");
        Load(Record("Pictures2026", EventType.Puzzle));
        Pictures.EarnTokens(Pictures.Next!.Pieces + 60);
        Pictures.AddPuzzle(Second, 40);
        ComeBack(daysLater: 12);
        int coins = Coins;
        TouchToStart();
        PlayUntil(static () => Scene.First<EventEndsScreen>() is not null, atMost: 20);
        Assert.True(Has(First) && !Has(Second) && Coins > coins);

        ComeBack(daysLater: -12);
        Load(Record("Pictures2026", EventType.Puzzle));
        Assert.Equal((Second, 0, 0), (Pictures.Next!.AnimalId, PiecesOf(Second), Pictures.tokensCollected.Value));
    }

    [Fact]
    public void Developers_fill_one_picture_after_another()
    {
        Begin();
        Frames(1);
        CheatOptions.Current.SpecialEventId = Pictures.eventId;
        var add = Option.All.Single(static option => option.Name == "AddPuzzle");
        for (int presses = 0; PiecesOf(First) < Pictures.Next!.Pieces; presses++)
        {
            Assert.Equal((First, presses * 100), (CheatOptions.Current.AddPuzzleId, PiecesOf(First)));
            add.Do();
        }
        add.Do();
        Assert.Equal((Second, 100), (CheatOptions.Current.AddPuzzleId, PiecesOf(Second)));
    }

    /// <summary>The player need not open the page himself. Gifts can complete the second picture first.</summary>
    [Theory, InlineData(First), InlineData(Second)]
    public void Who_arrives_with_a_full_picture_sees_it_come_to_life(string animal)
    {
        Begin();
        SetOut();
        Pictures.AddPuzzle(animal, Pictures.Pictures.Find(picture => picture.AnimalId == animal)!.Pieces);
        Assert.Null(Scene.First<PictureWakingScreen>());
        GM.Instance.TransitionGameToZoo();
        ArriveAtHome();
        AwaitTheWaking();
        Assert.Equal(animal, Pictures.Pictures.Single(static picture => picture.IsAlive).AnimalId);
    }
}
