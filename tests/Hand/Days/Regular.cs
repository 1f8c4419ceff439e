namespace RandomHand;

/// <summary>
/// Somebody who plays for some minutes every day or two, by the calendar with which the game is shipped. He keeps a diary of all buttons
/// in the zoo, and of everything that opens there.
/// </summary>
sealed class Regular
{
    const float Frame = 1 / 30f, Overlooks = 0.1f;

    /// <summary>Goods and prices of a window arrive a little after it has opened.</summary>
    const int FramesUntilRead = 15;

    /// <summary>How long he waits in seconds for a greeting that has begun but shows nothing yet.</summary>
    const double Politeness = 10;

    readonly DiaryPage page;
    readonly HashSet<GameObject> known = [];
    readonly List<(GameObject Screen, int ReadAt, bool CameByItself)> opening = [];
    readonly List<WindowScreen> windows = [];
    readonly List<StaysAtHome> cards = [];
    int arrival, sales;
    bool wasHome;
    double waitsSince;

    Regular(DiaryPage page) => this.page = page;

    /// <param name="tell">Called after each visit.</param>
    public static List<DiaryPage> Play(Habits habits, Action<DiaryPage>? tell = null)
    {
        string folder = Directory.CreateTempSubdirectory("trovano-diary").FullName;
        var diary = new List<DiaryPage>();
        try
        {
            for (int day = 1; day <= habits.Days; day += habits.Every)
            {
                var page = new DiaryPage(habits.FirstDay.AddDays(day - 1));
                BakedLight.Off = true;
                Game.Start(new GameOptions
                {
                    Save = folder, Seed = habits.Seed + (ulong)day, Channel = habits.Channel,
                    Start = day == 1 ? habits.Start : null, Lesson = true, Calendar = page.Date, IsThatDay = true,
                });
                Screen.Resize(540, 960);
                Bot.Start(habits.Seed + (ulong)day, Overlooks);
                new Regular(page).Visit(habits.Minutes);
                Loop.Quit();
                diary.Add(page);
                tell?.Invoke(page);
            }
        }
        finally
        {
            // The publisher writes to the folder on another thread until its game has ended.
            Loop.Quit();
            Files.Open(null);
            Loop.Reset(habits.FirstDay);
            Directory.Delete(folder, recursive: true);
        }
        return diary;
    }

    void Visit(double minutes)
    {
        for (double end = minutes * SecondsIn.Minute; Time.Real < end && !Loop.HasQuit;)
        {
            Loop.Frame(Frame);
            if (GM.Existing is not { gameState: GameState.Zoo } || !TutorialController.Instance.IsComplete
                || StartScreenManager.Instance.status != StartStatus.COMPLETE)
            {
                wasHome = false;
                continue;
            }
            if (!wasHome) (arrival, wasHome) = (arrival + 1, true);
            NoteWindows();
            WaitForGreetings();
            if (Time.Frame % 30 == 0) page.Buttons.UnionWith(HomeButtons.All.Where(static button => button.Shown()).Select(static button => button.Name));
        }
        page.Day = EventTimer.Instance.GetDaysSinceFirstAppStart() + 1;
        (page.Level, page.Rides, page.Error) = (ZooFigures.AirshipLevel, arrival - 1, Log.FirstErrors.FirstOrDefault());
    }

    /// <summary>Guides take turns with the greetings, but what they point at is opened by the player.</summary>
    static bool IsGreeted => UIPopupManager.Instance.IsRunning && Scene.First<InputBlocker>() is null;

    /// <summary>
    /// The player presses nothing while greetings are on their way, so that whatever opens then has come by itself. He also reads it before he
    /// closes it.
    /// </summary>
    void WaitForGreetings()
    {
        bool isComing = IsGreeted && windows.Count == 0 && !ZooAirshipManager.Instance.IsWelcoming;
        if (!isComing) waitsSince = Time.Real;
        if (Scene.First<Bot>(hidden: true) is not { } finger) return;
        finger.Object.On = opening.Count == 0 && (!isComing || Time.Real > waitsSince + Politeness);
        if (!finger.Object.On) Input.Feed(0, Input.Pointer, down: false);
    }

    void NoteWindows()
    {
        windows.Clear();
        cards.Clear();
        Scene.GetAll(windows);
        Scene.GetAll(cards);
        // Some offers open at other moments than on arrival, but they count as greetings, too.
        bool takesATurn = UIPopupManager.Instance.SalesToday > sales;
        foreach (var window in windows) Note(window.Object, takesATurn || IsGreeted && windows.Count == 1);
        foreach (var card in cards) Note(card.Object, cameByItself: true);
        for (int i = opening.Count - 1; i >= 0; i--)
        {
            var (screen, readAt, cameByItself) = opening[i];
            if (Time.Frame < readAt && screen.Alive) continue;
            opening.RemoveAt(i);
            if (screen.Alive)
                page.Notes.Add(new(arrival, NameOf(screen), cameByItself, screen.All<ShopRefresh>().Exists(static price => price.purchaseId != "")));
        }
    }

    void Note(GameObject screen, bool cameByItself)
    {
        if (!known.Add(screen)) return;
        opening.Add((screen, Time.Frame + FramesUntilRead, cameByItself));
        sales = UIPopupManager.Instance.SalesToday;
    }

    /// <summary>Pages of the same kind only differ in their title.</summary>
    static string NameOf(GameObject screen)
    {
        string name = screen.Name.Replace("(Clone)", "", StringComparison.Ordinal);
        return screen.Find("Panel/Title/Text")?.Get<Text>() is { Value.Length: > 0 } title ? $"{name} \"{title.Value}\"" : name;
    }
}
