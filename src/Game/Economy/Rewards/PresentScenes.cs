namespace Trovano;

/// <summary>A page on one ship gives an animal that lives on another, and the player is led to its home.</summary>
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
            (3, static () => RewardManager.Instance.HandleRewards("scene",
                RewardManager.Instance.GetRewards("animal_zebra7"), useRewardUI: false, showAni: true, null)));
        Seconds = ship == ZooAirshipType.REGULAR ? 16 : 30;
    }
}
