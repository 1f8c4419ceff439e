/*
 * Plays from the start of the game until the rider has come home twice, once by the bot's touches
 * and once by keys alone. PlayOn starts the game and then repeats three steps: the given action
 * feeds the input, Watch compares coins and game state with those of the last look, and Loop.Frame
 * moves the game on. It fails with a description of the screen if 40 minutes of the game's clock
 * pass first.
 */
namespace Game.Tests.Playing;

/// <summary>From the first start of the game to the second return to the zoo.</summary>
public sealed class TwoRidesTests : FreshGame
{
    const int Minute = 60;

    /// <summary>
    /// lowestDebt is the greatest loss of coins between two looks, as a negative number: from 100
    /// to 80 coins it is -20. It stays 0 if coins never become less.
    /// </summary>
    int ridesHome, lowestDebt, purse;
    GameState before = GameState.Zoo;

    /// <param name="buys">True if the test buys things. Otherwise the player's coins must never become less.</param>
    void PlayOn(Action frame, bool buys = false)
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 3, Calendar = FirstDay });
        PublisherLink.Publisher.Rules.Videos = false;
        for (double end = Time.Real + 40 * Minute; ridesHome < 2; Loop.Frame())
        {
            Assert.True(Time.Real < end, $"Stuck after {ridesHome} rides: the HUD is in {UIController.Existing?.uiAnim?.State().Name}, the rider {Player.Existing?.state}, touches {UIEvents.On}, "
                + $"{string.Join(", ", Buttons())}. {string.Join('\n', Log.FirstErrors)}");
            frame();
            Watch();
        }
        Assert.True(buys || lowestDebt >= 0, $"{-lowestDebt} coins were spent");
        NothingWentWrong();
    }

    void Watch()
    {
        if (EconomyManager.Existing is not { } economy || GM.Existing is not { } game || !TutorialController.InstanceExists()) return;
        lowestDebt = Math.Min(lowestDebt, economy.CurrentMoney - purse);
        purse = economy.CurrentMoney;
        if (game.gameState == before) return;
        // Only a change into the zoo counts, and only once the lesson is complete. As before
        // starts as Zoo, beginning there is no return.
        if (game.gameState == GameState.Zoo && TutorialController.Instance.IsComplete) ridesHome++;
        before = game.gameState;
    }

    static IEnumerable<string> Buttons() => Scene.Root.All<Button>().Where(static b => b.Object.Shown).Select(static b => b.Object.Name).Take(20);

    [Fact]
    public void It_needs_no_keyboard()
    {
        bool begun = false;
        PlayOn(() =>
        {
            // Waits for the first call, because PlayOn must have started the game before the bot
            // can begin.
            if (!begun) Bot.Start(3, overlooks: 0.25f);
            begun = true;
        }, buys: true);
    }

    [Fact]
    public void It_needs_no_mouse_and_no_finger()
    {
        var keys = new Typist();
        PlayOn(keys.Move);
    }

    /// <summary>Uses only keys: on a ride it holds the space bar and lets go to jump, and on every other screen it presses Enter.</summary>
    sealed class Typist
    {
        const int FramesBetweenPresses = 40, FramesOnASteed = 50;

        int frames, ridden;

        public void Move()
        {
            frames++;
            // Types an age of 30 while the age is still 0, and tries again every 40 frames.
            if (Scene.First<OstrixPrivacyPolicy>() is { AgeValue: 0 } && frames % FramesBetweenPresses == 0)
            {
                Input.Feed('3');
                Input.Feed('0');
            }
            bool rides = !UIEvents.On && !UIEvents.Urgent;
            Input.Feed(Key.Space, rides && Holds());
            // Enter is down for 3 frames of 40, so that each press is followed by a release.
            Input.Feed(Key.Enter, !rides && frames % FramesBetweenPresses < 3);
        }

        bool Holds()
        {
            var rider = Player.Instance;
            // In the air the key is held only while there is an animal to land on.
            if (rider.state == PlayerState.flying) return rider.landingRange?.targetedAnimal is not null;
            if (rider.state != PlayerState.riding || Time.Scale == 0) return frames % FramesBetweenPresses > 5;
            bool tames = AnimalCaptureController.Instance.currentState == CaptureState.capturing && rider.steed.Live?.angerStage < 1;
            ridden = tames ? 0 : ridden + 1;
            // Of every 50 frames counted, the key is up for the 4 with remainders 0 to 3, which
            // makes the rider jump.
            return ridden % FramesOnASteed > 3;
        }
    }
}
