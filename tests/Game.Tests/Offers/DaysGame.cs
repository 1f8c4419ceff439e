namespace Game.Tests.Offers;

/// <summary>A player with a real folder, in which the publisher and the store also keep what they know. He comes day after day.</summary>
public abstract class DaysGame : FreshGame
{
    protected readonly string folder = NewFolder();

    protected static Publisher.LocalPublisher Publisher => PublisherLink.Publisher;

    /// <summary>The zoo of a player who knows everything; after the first day it is his own saved one.</summary>
    protected void Come(DateTime day, string start = "late", int hoursAhead = 0)
    {
        bool isNew = !File.Exists(Path.Combine(folder, "preferences.json"));
        Trovano.Game.Start(new GameOptions { Save = folder, Scene = "GameScene", Seed = 1, Calendar = day, LocalOffset = TimeSpan.FromHours(hoursAhead), Start = isNew ? start : null });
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
