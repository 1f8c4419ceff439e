namespace Game.Tests.Progression;

/// <summary>The other way through the game, for those who have it.</summary>
public sealed class ChainTests : FreshGame
{
    static npsManager Chain => npsManager.Instance;

    [Fact]
    public void Nothing_of_it_is_seen_while_it_is_off()
    {
        EnterTheZoo();
        Assert.False(Chain.IsActive);
        Assert.Equal(0, Chain.UnlockLevel);
        Assert.IsType<MissionControllerRegular>(MissionManager.Instance.GetActiveMissionController());
        UIController.Instance.ShowLevelSelect();
        Frames(3);
        Assert.Null(Scene.First<npsUIProgression>());
    }

    [Fact]
    public void It_can_be_walked_to_its_last_node()
    {
        Begin();
        Assert.Equal(1, Chain.UnlockLevel);
        Assert.Equal(48, Chain.nodes.Length);
        for (int node = 1; node < Chain.nodes.Length; node++)
        {
            int reachable = Chain.unlockedAnimals.Sum(static genus => ZooManager.Instance.GetGenusMaxUpgradeLevel(genus));
            Assert.InRange(Chain.CloudUnlockRequirementEnclosureTarget.Value, 0, reachable);
            Chain.DebugUnlockActiveNode(1);
            if (node == 10) Assert.True(ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR)!.IsAreaUnlocked(Area.jungle));
        }
        Assert.True(Chain.IsAtLevelMax);
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        Assert.True(ship.breedingEnclosure.Alive && ship.Object.All<ZooWorldEnclosure>(hidden: true).Any());
        Assert.Null(Chain.activeNode);
        Assert.False(Chain.UnlockRequirementsMet(false));
        NothingWentWrong();
    }

    [Fact]
    public void The_bot_plays_by_it_and_opens_its_first_nodes_within_an_hour()
    {
        const int anHour = 3600, first = 5;
        Begin();
        Bot.Start(4);
        for (int second = 0; second < anHour && Chain.UnlockLevel < first; second++) Frames(60);
        Assert.InRange(Chain.UnlockLevel, first, 48);
        NothingWentWrong();
    }

    static void Begin()
    {
        EnterTheZoo();
        Chain.Debug_OpenNps();
        ComeBack(daysLater: 0);
        Assert.True(Chain.IsActive);
        Scene.First<OstrixGameTouchStart>()?.OnGameTouchStart();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 20);
    }
}
