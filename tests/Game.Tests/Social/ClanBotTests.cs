namespace Game.Tests.Social;

public sealed class ClanBotTests : ClanGame
{
    /// <summary>A round for leaps in the savannah, in a week without a mission there. Only the map leads there, and it opens at another land.</summary>
    [Fact]
    public void The_bot_finds_the_land_of_a_round_and_rides_there_for_its_clan()
    {
        LogInWithAPet();
        JoinAClan();
        Pass(new DateTime(2026, 2, 5, 18, 0, 0, DateTimeKind.Utc) - FirstDay);
        RefreshClan();
        Pvp.RequrestTourNamentData();
        PlayUntil(static () => ClansDay.Round is { scene: Area.Savannah }, atMost: 5);
        WorldManager.Instance.SetSelectedWorld(ZooAirshipType.REGULAR, WorldManager.Instance.GetWorldMetaByArea(Area.arctic));
        Bot.Start(3);
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && LevelSpawner.Instance.LoadedArea == Area.Savannah, atMost: 1500);
        NothingWentWrong();
    }
}
