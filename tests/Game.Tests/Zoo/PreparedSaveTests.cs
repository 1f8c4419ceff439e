/*
 * Opens the prepared saves and checks that day, ship level, pens and animals match the row, with
 * the next cruise ready to start.
 */
namespace Game.Tests.Zoo;

public sealed class PreparedSaveTests : FreshGame
{
    [Theory]
    [InlineData("zoo", 1, 3, 6, 15)]
    [InlineData("late", 40, 18, 27, 100)]
    public void A_prepared_save_opens_on_a_ship_full_of_animals(string start, int day, int airshipLevel, int pens, int leastAnimals)
    {
        EnterTheZoo(start);
        // The player's day counts from 1, the days since the first start from 0.
        Assert.Equal((day, day - 1), (PublisherLink.Publisher.PlayersDay, EventTimer.Instance.GetDaysSinceFirstAppStart()));
        Frames(60 * 30);

        List<ZooEnclosureSection> standing = [.. ZooAirshipManager.Instance.GetAirship()!.PenChain];
        Assert.Equal(airshipLevel, ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel());
        Assert.Equal(pens, standing.Count(static p => p.genus != GenusName.epic && p.animalMeta?.enclosureBuilt.Value == true));
        Assert.True(ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= leastAnimals);
        // The animals must really stand in the scene after these 1800 frames, at least as many as
        // there are pens.
        Assert.True(Scene.Root.All<ZooAnimal>().Count >= pens, "the pens are empty");
        Assert.True(ZooManager.Instance.TimeLeftOnCruise < 1);
        NothingWentWrong();
    }
}
