namespace Game.Tests.Playing;

public sealed class ErrandTests : FreshGame
{
    /// <summary>A clan's mission in a locked land used to send the bot to the map and back without end.</summary>
    [Fact]
    public void The_bot_is_led_to_open_lands_only()
    {
        EnterTheZoo("late");
        Assert.True(ClansDay.LeadsElsewhere(ActiveWorldState.Normal, Area.jungle));
        Assert.False(ClansDay.LeadsElsewhere(ActiveWorldState.Normal, Area.arctic));
    }
}
