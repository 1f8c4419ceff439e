namespace Game.Tests.Offers;

/// <summary>Tests over several days with a real folder, in which the publisher and the store save their data too.</summary>
public abstract class DaysGame : FreshGame
{
    protected readonly string folder = NewFolder();

    protected static Publisher.LocalPublisher Publisher => PublisherLink.Publisher;

    /// <summary>Starts the game on this day. The first time with a prepared zoo, and after that with the saved one.</summary>
    protected void Come(DateTime day, string start = "late", int hoursAhead = 0)
    {
        bool isNew = !File.Exists(Path.Combine(folder, "preferences.json"));
        Trovano.Game.Start(new GameOptions
        {
            Save = folder, Scene = "GameScene", Seed = 1, Calendar = day, LocalOffset = TimeSpan.FromHours(hoursAhead), Start = isNew ? start : null
        });
        (Publisher.Rules.Promotions, Publisher.Rules.PlayMoneyAMonth) = ([], 10_000);
        GoOnBoard();
        if (!isNew) return;
        BadgeManager.Instance.Debug_SkipTutorial();
        UIPopupManager.Instance.CheckPushUI();
    }

    protected static void Leave()
    {
        Cloud.Provider.Storage.Save();
        Frames(4);
        Loop.Quit();
    }
}
