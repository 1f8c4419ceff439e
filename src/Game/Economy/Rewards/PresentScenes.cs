namespace Trovano;

/// <summary>An animal that a page has just given, from whichever ship the page was opened on: it is seen where it lives.</summary>
sealed class PresentScenes : GameScenes
{
    [Scene] void FromTheSky() => From(ZooAirshipType.REGULAR, "CheckIn");
    [Scene] void FromTheSea() => From(ZooAirshipType.OCEAN, "GrowthFund");
    [Scene] void FromTheStars() => From(ZooAirshipType.SPACE, "Missions");

    void From(ZooAirshipType ship, string page)
    {
        OpenZoo(ZooAirshipType.SPACE, firstShip: 24, [2]);
        OnBoard(ship,
            (3, () =>
            {
                ZooManager.Instance.AddDatabaseAnimal("zebra0");
                HomeButtons.All.First(button => button.Name == page).Click();
            }),
            (3, static () => RewardManager.Instance.HandleRewards("scene", RewardManager.Instance.GetRewards("animal_zebra7"), useRewardUI: false, showAni: true, null)));
        Seconds = ship == ZooAirshipType.REGULAR ? 16 : 30;
    }
}
