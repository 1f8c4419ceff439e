namespace Game.Tests.Airship;

public sealed class InspectorTests : ShipGame
{
    static AnimalInfoViewer Panel => UIController.Instance.zooAnimalInfoPanel!;
    static InfoViewEnclosure PenTab => (InfoViewEnclosure)Panel.GetInfoView(InfoViewType.Enclosure)!;

    [Fact]
    public void A_pen_that_has_learned_all_tells_its_last_lesson_and_sells_nothing()
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.zebra);
        for (int level = 0; level < 9; level++) Owned.UpgradeGenus(GenusName.zebra, prepaidUpgrade: true);
        Ship.SelectEnclosure(Pen(GenusName.zebra));

        Assert.True(PenTab.maxLevelPanel!.Shown);
        Assert.False(PenTab.upgradeButton!.Shown);
        Assert.Equal(Species(GenusName.zebra).GetLocalisedUpgradeString(8, PenTab.statText), PenTab.statText!.Value);
    }

    [Fact]
    public void The_price_of_one_pen_does_not_stay_under_the_animals_of_the_next()
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo);
        PlayUntil(static () => Pen(GenusName.buffalo).animalList.Count > 0, atMost: 15);
        Ship.SelectEnclosure(Pen(GenusName.buffalo));
        Assert.True(PenTab.upgradeButton!.Shown);

        Panel.OnTabPressed_Animal();
        Assert.False(PenTab.upgradeButton.Shown);
        Panel.OnTabPressed_Enclosure();
        Panel.CycleRight();
        Assert.Equal((GenusName.zebra, true, false), (Ship.selectedEnclosure!.genus, PenTab.buildButton!.Shown, PenTab.upgradeButton.Shown));
    }
}
