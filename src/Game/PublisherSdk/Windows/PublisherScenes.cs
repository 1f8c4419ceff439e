/*
 * Stages the publisher's windows with sample data. The methods marked as scenes open them through
 * the publisher's own calls, and PublisherScreens then draws whichever window is on top. Some
 * first prepare what the window shows, such as a film, scores or a photo. Calls that need a
 * receiver for the answer get nobody, an empty address.
 */
using Publisher;

namespace Trovano;

/// <summary>The windows that the publisher shows over the game.</summary>
sealed class PublisherScenes : GameScenes
{
    static LocalPublisher Publisher => PublisherLink.Publisher;

    static Address nobody => new("", "");

    [Scene]
    void Video()
    {
        Seconds = 3;
        FilmSet.Prepare(FilmPlot.All[0]).Wait();
        Publisher.Adverts.Load(AdKind.Rewarded);
        // Between Load and Show the publisher is ticked by hand, 60 times 1/60 of a second, so
        // that one second passes for the advert without waiting for it.
        for (int i = 0; i < 60; i++) Publisher.Tick(Publisher.Now.AddSeconds(1 / 60.0));
        Publisher.Adverts.Show(AdKind.Rewarded, "{}");
    }

    [Scene]
    void Alert() => Publisher.Dialogs.ShowAlert("Gift for the zoo", "Your animals have found a chest. Shall they open it at once, or wait for you?",
        "Open it", "Wait", "Ask again later", nobody);

    [Scene] void Exit() => Publisher.Dialogs.AskToExit(nobody);

    [Scene]
    void Achievements()
    {
        foreach (string name in (string[])["First ride", "Ten buffalos", "Rush hour", "Sky captain"]) Publisher.Achievements.Unlock(name);
        Publisher.Achievements.Open();
    }

    [Scene]
    void Leaderboards()
    {
        OpenSmallZoo();
        OnArrival(static () =>
        {
            // The scores go in before the leaderboards open, so that the window has rows to list.
            foreach (var (world, metres) in ((Area, int)[])[(Area.Savannah, 2140), (Area.jungle, 1385), (Area.alpine, 960)])
                LeaderboardManager.Instance.UpdateScore(world, metres);
            Publisher.Leaderboards.Open();
        });
        Seconds = 8;
    }

    [Scene]
    void Share()
    {
        Seconds = 2;
        Show(AnimalLook.Build("zebra", AnimalLook.Skins("zebra")[0]));
        View(from: new(7, 4, 9), at: new(0, 2.4f, 0));
        // The photo must be written first, because the share request names it only by its path.
        Files.Write("Selfies/zebra.jpg", Photos.Take(Camera, 640).ToJpeg(90));
        Publisher.Social.Share("""{"contentImage":"Selfies/zebra.jpg","contentText":"I am riding a zebra in Trovano!"}""", nobody);
    }

    [Scene] void Page() => Publisher.Dialogs.ShowPage("Privacy");
}
