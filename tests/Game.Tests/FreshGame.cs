namespace Game.Tests;

/// <summary>Every test begins a new game, on the same day, with the same dice and nothing saved.</summary>
public abstract class FreshGame
{
    protected static readonly DateTime FirstDay = new(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    protected FreshGame()
    {
        Log.On = false;
        BakedLight.Off = true;
        Loop.Reset(FirstDay);
    }

    /// <summary>The game is closed and started again on the same device, with what reached the player's folder.</summary>
    protected static void Restart(int daysLater = 0)
    {
        const string settings = "preferences.json";
        var later = Time.Calendar.AddDays(daysLater);
        Loop.Quit();
        byte[] kept = Files.Read(settings) ?? [];
        Loop.Reset(later, Time.LocalOffset);
        Files.Write(settings, kept);
    }

    /// <summary>The whole game, brought up as far as the zoo, with all its managers.</summary>
    protected static void EnterTheZoo()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay });
        for (int frame = 0; Scene.First<StartScreenManager>()?.status != StartStatus.COMPLETE; frame++)
        {
            Assert.True(frame < 1200, "The zoo does not open: " + string.Join('\n', Log.FirstErrors));
            Loop.Frame();
        }
    }

    protected static void NothingWentWrong() => Assert.True(Log.Errors == 0, string.Join('\n', Log.FirstErrors));

    protected static void Frames(int count)
    {
        for (int i = 0; i < count; i++) Loop.Frame();
    }

    /// <summary>Game time goes by in one long frame: for hours and days, not for movements.</summary>
    protected static void Pass(TimeSpan time) => Loop.Frame((float)time.TotalSeconds);
}
