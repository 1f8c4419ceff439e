namespace Game.Tests.Playing;

public sealed class ShipBotTests : FreshGame
{
    /// <summary>The bot has to find the button, dive, bring a pearl home, choose a tank, and go on to the space ship, all without help.</summary>
    [Fact]
    public void The_bot_dives_improves_a_tank_and_rides_among_the_stars()
    {
        // The bot's clan may need it somewhere else first.
        const int twoHours = 7200;
        EnterTheZoo("late");
        Bot.Start(6);
        bool hasRiddenInSpace = false;
        for (int second = 0; second < twoHours && !(hasRiddenInSpace && Pearls > 0); second++)
        {
            Frames(60);
            hasRiddenInSpace |= GM.Instance.gameState == GameState.Game && ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE;
        }
        Assert.True(hasRiddenInSpace);
        Assert.InRange(Pearls, 1, int.MaxValue);
        NothingWentWrong();
    }

    static int Pearls => ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerOcean>(ZooAirshipType.OCEAN)!.TotalUpgradeCount;
}
