/*
 * Checks how a boost is selected, spent on a ride and refilled with money or films, using the one
 * that Revive finds. The constructor enters the zoo with two animals added, and the tests then
 * drive the shared singletons directly, advancing frames wherever the game needs time to react.
 */
namespace Game.Tests.Minigames;

public class BoostTests : WheelGame
{
    static BoostEventManager Boosts => BoostEventManager.Instance;
    static BoostBuff Revive => Boosts.buffListData.Single(static buff => buff.Row.buffType == LuckyDrawBuffType.FreeResurrection);

    public BoostTests()
    {
        EnterTheZoo();
        foreach (string animal in (string[])["buffalo0", "zebra0"]) ZooManager.Instance.AddDatabaseAnimal(animal);
    }

    [Fact]
    public void A_boost_is_used_up_when_the_ride_begins_and_over_with_it()
    {
        int birds = EconomyManager.Instance.economyData.MaxUseReviveBirdCount;
        Revive.Count = 2;
        Boosts.ShowMainUI();
        Frames(3);
        Boosts.RefreshBuffSelectUnselectState(Revive);
        // The ship is busy, so the ride can't begin.
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        var state = ship.currentState;
        // A start that is refused must not cost a boost, so after five frames the count is still 2
        // and the player is still in the zoo.
        ship.currentState = ZooAirshipState.TRANSITION_IN;
        Boosts.StartGame();
        Frames(5);
        Assert.Equal((2, GameState.Zoo), (Revive.Count, GM.Instance.gameState));
        ship.currentState = state;
        Boosts.StartGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 30);
        Assert.Equal((1, birds + 1), (Revive.Count, EconomyManager.Instance.economyData.currentUseReviveBirdCount));
        // The boost holds for one ride, so a retry brings the birds back from birds + 1 to birds,
        // and Revive stays at 1.
        GM.Instance.Retry();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Boosts.currentSelectBuffData is null, atMost: 30);
        Frames(30);
        Assert.Equal((1, birds), (Revive.Count, EconomyManager.Instance.economyData.currentUseReviveBirdCount));
        NothingWentWrong();
    }

    [Fact]
    public void They_cost_what_revives_cost_or_three_films_a_day()
    {
        // Tops the purse up to exactly three prices, so that Buy(3) leaves 0 and Buy(1) has to
        // fail.
        EconomyManager.Instance.EarnMoney(BoostBuff.Price * 3 - EconomyManager.Instance.CurrentMoney, "", "");
        Assert.True(Revive.Buy(3));
        Assert.False(Revive.Buy(1));
        Assert.Equal((3, 0), (Revive.Count, EconomyManager.Instance.CurrentMoney));
        // The fourth film gives nothing: 3 bought and 3 from films make 6.
        for (int film = 0; film < 4; film++) Revive.TakeForAFilm();
        Assert.Equal((6, 0), (Revive.Count, Revive.FilmsLeft));
        Pass(TimeSpan.FromDays(1));
        Assert.Equal(3, Revive.FilmsLeft);
    }
}
