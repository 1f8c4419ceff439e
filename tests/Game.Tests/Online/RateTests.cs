/*
 * Checks when the game may ask for a rating: after enough play, unless this version was refused,
 * and after a photo of a listed animal. Rating writes the publisher's record and adds a fresh
 * RateManager, which then reads record and saved answer as at a new start.
 */
namespace Game.Tests.Online;

public class RateTests : FreshGame
{
    static RateManager Rating(string record)
    {
        PublisherLink.Publisher.Parameters.Change("Rate_Data", record);
        // Clock and edition are added only if missing, since a test may call this several times.
        if (!EventTimer.InstanceExists()) Scene.Add<EventTimer>("clock");
        if (FeatureDifferencesManager.Existing is null) Scene.Add<FeatureDifferencesManager>("edition");
        return Scene.Add<RateManager>("RateManager");
    }

    static void Play(float seconds)
    {
        for (double end = Time.Now + seconds; Time.Now < end;) Loop.Frame(0.1f);
    }

    [Fact]
    public void Five_minutes_of_play_are_five_minutes_without_pauses()
    {
        var rating = Rating("""{"open":"on","end_time":"20371231","duration":5}""");
        Play(295);
        Time.Scale = 0;
        // A minute of frames at scale 0. If it counted, 295 + 60 seconds would pass the five
        // minutes; only the six seconds afterwards may do that.
        for (int i = 0; i < 600; i++) Loop.Frame(0.1f);
        Assert.False(rating.IsAvailable());
        Time.Scale = 1;
        Play(6);
        Assert.True(rating.IsAvailable());
    }

    [Fact]
    public void A_refusal_holds_until_the_next_version()
    {
        Assert.False(Rating("").IsAvailable());
        var rating = Rating("""{"open":"on","end_time":"20371231"}""");
        rating.OnRateWindow(RateManager.AllowRate.nextTime);
        Assert.True(rating.IsAvailable());
        rating.OnRateWindow(RateManager.AllowRate.refuse);
        Assert.False(Rating("""{"open":"on","end_time":"20371231"}""").IsAvailable());

        // The version is part of the key. Moving the refusal to another version's key makes the
        // question possible again.
        Preferences.Delete("RateManager_allowKey_" + OstrixPackage.GetVersionName());
        Preferences.SetInt("RateManager_allowKey_0.9.9", (int)RateManager.AllowRate.refuse);
        Assert.True(Rating("""{"open":"on","end_time":"20371231"}""").IsAvailable());
    }

    [Fact]
    public void A_photo_of_the_right_animal_asks_but_not_one_from_the_pause_menu()
    {
        EnterTheZoo();
        PublisherLink.Publisher.Parameters.Change("Rate_Data", """{"open":"on","end_time":"20371231","animals":["zebra3"]}""");
        var rating = RateManager.Instance;
        // The manager has been running since the zoo opened, so it has to read the changed record
        // again.
        rating.OnCreate();
        rating.AddCaptures("zebra0");
        rating.OnPhotoShown();
        Assert.Null(Scene.First<RateWindow>());
        rating.AddCaptures("zebra3");
        rating.InPauseUI = true;
        rating.OnPhotoShown();
        Assert.Null(Scene.First<RateWindow>());
        // Nothing is set between the two calls: the first one used up InPauseUI but kept the
        // photographed animal, so the second one asks.
        rating.OnPhotoShown();
        Assert.NotNull(Scene.First<RateWindow>());
        NothingWentWrong();
    }
}
