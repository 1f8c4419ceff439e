/*
 * Checks adverts that lie as a still picture inside the game's own screens. The first two tests
 * ask for one directly and collect the answers in results; the others set the rules with Allow and
 * go through the pause, the results of a run or the missions of the zoo. What is on the screen is
 * read from the publisher's Stills or, for the missions, from the view of AdManager.
 */
using Game.Tests.Road;
using static Trovano.OstrixPackage;

namespace Game.Tests.Shop;

/// <summary>These adverts are switched off as the game is shipped. When switched on, they follow these rules.</summary>
public class NativeAdTests : RoadGame
{
    const string Everywhere = """{ "enable": "on", "zoo_to_mission_ui_enable": "on", "game_pause_enable": "on", "game_end_enable": "on" }""";

    readonly List<ResultCode> results = [];

    static AdManager Adverts => AdManager.Instance;
    static IReadOnlyCollection<Publisher.Still> Stills => PublisherLink.Publisher.Adverts.Stills;

    /// <summary>
    /// The parameter must change before Create, which takes its rules from there. AdManager already
    /// holds data by now, so the new rules are written over it, through the field's name in a
    /// string.
    /// </summary>
    static void Allow(string rules)
    {
        PublisherLink.Publisher.Rules.Videos = true;
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.NATIVE_AD_DATA, rules);
        ByName.Write(Adverts, "onlineNativeAdData", OnlineNativeAdData.Create());
    }

    [Fact]
    public void A_frame_is_filled_at_the_second_request_and_until_it_is_taken_back()
    {
        // The three requests are answered in turn: Cancel before the zoo is open, Fail while no
        // advert is loaded yet, and Success once one is ready. The second fails, but it is what
        // starts the loading.
        ShowNative(new(10, 20, 300, 80), results.Add);
        OpenTheZoo();
        PublisherLink.Publisher.Rules.Videos = true;
        ShowNative(new(10.2f, 20, 300, 80), results.Add);
        Assert.False(NativeIsReady());
        PlayUntil(NativeIsReady, atMost: 2);
        ShowNative(new(10.9f, 20.5f, 300, 80), results.Add);
        Assert.Equal([ResultCode.Cancel, ResultCode.Fail, ResultCode.Success], results);
        // Places are cut to whole numbers, not rounded: 10.9 becomes 10 and 20.5 becomes 20.
        Assert.Equal((10, 20, 300, 80), Stills.Select(static s => (s.X, s.Y, s.Width, s.Height)).Single());
        RemoveNative();
        Assert.Empty(Stills);
        // Taking the frame away also uses up the advert, so another has to be loaded for the next.
        Assert.False(NativeIsReady());
    }

    [Fact]
    public void With_none_to_be_had_a_frame_stays_empty()
    {
        OpenTheZoo();
        PublisherLink.Publisher.Rules.Videos = false;
        for (int i = 0; i < 2; i++)
        {
            ShowNative(new(10, 20, 300, 80), results.Add);
            Frames(60);
        }
        Assert.Equal([ResultCode.Fail, ResultCode.Fail], results);
    }

    [Fact]
    public void The_list_of_a_pause_has_one_every_two_minutes_that_goes_with_it()
    {
        OpenTheZoo();
        Allow(Everywhere);
        Ride();
        // These rules name no time_interval, so the usual two minutes hold: two short pauses stay
        // without an advert, and after another 121 seconds one comes.
        PauseFor(seconds: 1);
        Assert.Empty(Stills);
        PauseFor(seconds: 1);
        Assert.Empty(Stills);
        Pass(TimeSpan.FromSeconds(121));
        State.Pause();
        PlayUntil(static () => Stills.Count == 1, atMost: 2);
        Assert.True(Adverts.isDisplayNativeAd);
        var frame = Stills.Single();
        // The frame must lie wholly on the screen and be large enough to see. It is also the
        // message on failure, to show where it was.
        Assert.True(
            frame is { X: > 0, Y: > 0, Width: > 100, Height: > 50 } && frame.X + frame.Width < Screen.Width && frame.Y + frame.Height < Screen.Height,
            $"{frame}");
        State.Resume(isTransition: true);
        Frames(5);
        Assert.Empty(Stills);
        NothingWentWrong();
    }

    /// <summary>The advert takes the place of a hint, and disappears with the next ride.</summary>
    [Fact]
    public void Below_the_results_of_a_run_is_room_for_one()
    {
        OpenTheZoo();
        // An interval of 0 removes the wait of two minutes, so the first results can already have
        // an advert.
        Allow("""{ "enable": "on", "game_end_enable": "on", "time_interval": 0 }""");
        Adverts.videoData.videoDataList.Clear();
        KnowMissions();
        Ride();
        FallAndSeeTheResults();
        PlayUntil(NativeIsReady, atMost: 2);
        Adverts.ShowNativeAdvert(NativeAdTrigger.GameEnd);
        PlayUntil(static () => Stills.Count == 1, atMost: 1);
        // The bar holds its usual greatest number of children with the advert among them, so a
        // hint has made room and the list has not grown.
        Assert.Equal(UIMissionView.MaxPageCount, Hud.offerBarList!.ChildCount);
        Touch("Results/bar_bot/Next/Retry");
        Assert.Empty(Stills);
    }

    /// <summary>
    /// Counts 60 frames as a second. The state is set back to Game by hand, so that the next pause
    /// begins from a ride.
    /// </summary>
    static void PauseFor(int seconds)
    {
        State.Pause();
        Frames(60 * seconds);
        State.Resume(isTransition: true);
        State.SetGameState(GameState.Game);
        Frames(5);
    }

    /// <summary>
    /// An advert needs the general switch, the switch of this place and more than one animal. The
    /// last four cases lack one or more of these: the animals, all rules, the place, the general
    /// switch.
    /// </summary>
    [Theory]
    [InlineData(Everywhere, 3, true), InlineData(Everywhere, 1, false), InlineData("", 3, false)]
    [InlineData("""{ "enable": "on", "game_end_enable": "on" }""", 3, false), InlineData("""{ "zoo_to_mission_ui_enable": "on" }""", 3, false)]
    public void Among_the_missions_of_the_zoo_is_one_by_the_rules(string rules, int animals, bool expected)
    {
        OpenTheZoo();
        Allow(rules);
        // The player starts with three animals. For 3 the range is empty and nothing is removed;
        // for 1 both named ones go.
        foreach (string animal in ((string[])["zebra0", "ostrich0"])[..(3 - animals)]) ZooManager.Instance.RemoveAnimalDatabase(animal);
        Hud.ShowMissions();
        Frames(60);
        // The pattern is also false when there is no view at all, which counts as no advert.
        Assert.Equal(expected, Adverts.nativeAdview is { Alive: true, Object.Shown: true });
        Hud.HideMissions();
        Frames(60);
        NothingWentWrong();
    }
}
