namespace Game.Tests.Missions;

public sealed class WayTests : Airship.ShipGame
{
    [Theory]
    [InlineData(DailyMissionType.EnclosureUpgrade), InlineData(DailyMissionType.StartRunWithDifferentAnimal)]
    public void What_is_done_in_the_zoo_leads_to_a_pen_where_it_can_be_done(DailyMissionType challenge)
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo, GenusName.zebra);
        for (int level = 0; level < 9; level++) Owned.UpgradeGenus(GenusName.buffalo, prepaidUpgrade: true);
        EconomyManager.Instance.EarnMoney(1_000_000, "", "");
        DailyMissionManager.Instance.AddAnimalDataForStartRun(Skin("buffalo0"));

        DailyMissionManager.Instance.GotoEvent_DailyMission(challenge, ActiveWorldState.Normal);

        Assert.Equal(Pen(GenusName.zebra), Ship.selectedEnclosure);
    }
}
