namespace Game.Tests.Debug;

/// <summary>The developers' console, which only they have.</summary>
public class OptionTests : FreshGame
{
    /// <summary>These begin a fresh game.</summary>
    static readonly string[] restarting = ["SkipTutorial", "ClearPlayerPrefs", "UpdateProgressLevel"];

    [Theory]
    [InlineData("zoo"), InlineData("late")]
    public void Every_option_can_be_tried_in_the_zoo_without_an_error(string start)
    {
        EnterTheZoo(start);
        foreach (var option in Option.All)
        {
            if (restarting.Contains(option.Name)) continue;
            if (option.IsAction) option.Do();
            else if (option.CanSet) Assert.True(option.Take(option.Text), option.Name);
            Frames(2);
            Assert.True(Log.Errors == 0, $"{option.Name}: {string.Join('\n', Log.FirstErrors)}");
        }
    }

    [Fact]
    public void Half_the_time_scale_is_half_the_speed_from_the_next_pause_on()
    {
        EnterTheZoo();
        var scale = Option.All.Single(static option => option.Name == "TimeScale");
        Assert.True(scale.Take("0.5"));
        Assert.False(scale.Take("fast"));
        TimeManager.Instance.Pause();
        TimeManager.Instance.Resume();
        Assert.Equal(0.5f, Time.Scale);
    }
}
