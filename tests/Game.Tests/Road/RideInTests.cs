/*
 * Checks that State.RideIn brings the player to the airship an area belongs to and sets off from
 * there. OpenAllShips unlocks the jurassic and the ocean and sets the energy; then a test calls
 * RideIn and waits for Rides, for a refusal or for an improvement to choose. Other tests cover a
 * world stored for the wrong ship and a popup that is queued while the map is open.
 */
namespace Game.Tests.Road;

/// <summary>Buttons that lead into a certain world, from wherever the player is.</summary>
public class RideInTests : RoadGame
{
    static EnergyManager Energy => EnergyManager.Instance;
    static ZooAirshipType Ship => ZooAirshipManager.Instance.lastAirshipLoaded;

    static void OpenAllShips(int energy)
    {
        OpenTheZoo("late");
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.jurassic);
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.ocean);
        Energy.Energy = energy;
    }

    static bool Rides => State.gameState == GameState.Game && Rider.state == PlayerState.riding;

    [Fact]
    public void Each_world_is_ridden_from_its_own_ship_and_no_other_ship_remembers_it()
    {
        OpenAllShips(energy: 50);
        State.RideIn(Area.jurassic);
        PlayUntil(static () => Rides, atMost: 30);
        Assert.Equal((ZooAirshipType.SPACE, Area.jurassic), (Ship, LevelSpawner.Instance.LoadedArea));
        // OpenTheZoo chose the Savannah for the regular ship, and a ride from the space ship must
        // leave that choice alone.
        Assert.Equal(Area.Savannah, WorldManager.Instance.GetSelectedWorld(ZooAirshipType.REGULAR)!.area);

        State.TransitionGameToZoo();
        // The next RideIn starts from a settled zoo: the ship takes touches and no journey between
        // places is under way.
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship()?.currentState == ZooAirshipState.INTERACTABLE && !State.IsBetweenPlaces, atMost: 30);
        State.RideIn(Area.jungle);
        PlayUntil(static () => Rides, atMost: 30);
        Assert.Equal((ZooAirshipType.REGULAR, Area.jungle), (Ship, LevelSpawner.Instance.LoadedArea));
        NothingWentWrong();
    }

    /// <summary>The window is upright, and from the rocket they are seen from the side.</summary>
    [Fact]
    public void The_animal_that_the_rocket_shoots_keeps_its_head_in_the_picture()
    {
        OpenAllShips(energy: 50);
        QuickRun.Choose(AnimalManager.Instance.GetAnimalVariant("buffalo0"));
        State.RideIn(Area.jurassic);
        PlayUntil(static () => IsShot, atMost: 30);
        for (; IsShot; Frames(1))
        {
            var body = Rider.steed!.skinnedMeshRenderer!;
            // The upper front corner of the mesh's bounds, moved to the middle by X = 0, serves as
            // the head. In the viewport both coordinates run from 0 to 1 inside the picture, and
            // this is checked in each frame of the launch.
            var head = Camera.Main!.ToViewport(body.Object.ToWorld(body.Mesh!.Bounds.Max with { X = 0 }));
            Assert.True(head is { X: > 0 and < 1, Y: > 0 and < 1 }, $"its head is at {head}");
        }
    }

    static bool IsShot => CameraTarget.Instance.state == CameraTargetState.transitioning && Rider.steed is { state: AnimalState.launching };

    [Theory]
    [InlineData(Area.jurassic), InlineData(Area.ocean)]
    public void Who_may_not_ride_yet_is_told_why_on_that_ship(Area area)
    {
        OpenAllShips(energy: 0);
        // The ocean has charges of its own besides the energy, so both are emptied to make either
        // area refuse.
        Energy.OceanGameCharges = 0;
        EventTimer.Instance.StartEventTimer("oceanPlayTimestamp", 0);
        State.RideIn(area);
        PlayUntil(() => Hud.spaceNoEnergyPanel.IsOpen || Hud.shopUI.Live?.Object.Shown == true || Scene.First<UIToast>() is { Object.Shown: true }, atMost: 30);
        // Five more seconds after the refusal, so that a ride which began in spite of it would
        // show in the game state.
        Frames(300);
        Assert.Equal(GameState.Zoo, State.gameState);
        Assert.Equal(ZooAirshipUpgradeManager.Instance.GetZooAirshipTypeByArea(area), Ship);
    }

    [Fact]
    public void A_ship_that_was_sent_into_the_world_of_another_comes_back()
    {
        OpenAllShips(energy: 0);
        var worlds = WorldManager.Instance;
        worlds.SetSelectedWorld(ZooAirshipType.SPACE, worlds.GetWorldMetaByArea(Area.Savannah));
        Assert.Equal(Area.jurassic, worlds.GetSelectedWorld(ZooAirshipType.SPACE)!.area);
        ((CloudInt)ByName.Read(worlds, "selectedWorldSpace")!).Value = (int)Area.Savannah;
        Assert.Equal(Area.jurassic, worlds.GetSelectedWorld(ZooAirshipType.SPACE)!.area);
    }

    [Fact]
    public void Who_has_an_improvement_to_choose_there_rides_as_soon_as_he_has_chosen()
    {
        OpenAllShips(energy: 50);
        foreach (var species in AnimalManager.Instance.SpeciesOf(Area.jurassic)) ZooManager.Instance.AddDatabaseAnimal(species.animalVariantsMeta[0].id);
        ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerSpace>(ZooAirshipType.SPACE)!.PendingUpgradeCount = 1;
        State.RideIn(Area.jurassic);
        PlayUntil(static () => Choices.Count > 0, atMost: 30);
        Frames(60);
        // RideIn is not called again after this choice. The ride asked for before must go on by
        // itself.
        Choices[0].SelectUpgrade();
        PlayUntil(static () => Rides, atMost: 30);
        NothingWentWrong();
    }

    /// <summary>
    /// Gives an empty list while there is no panel, so a test can wait on Count without a check for
    /// null.
    /// </summary>
    static List<ZooAirshipSpaceUI_UpgradeBarBase> Choices => Scene.First<ZooAirshipSpaceUI_UpgradePanel>()?.availableUpgradeBars ?? [];

    /// <summary>The greeting used to open while the map closed, and was torn away by the ride.</summary>
    [Fact]
    public void Whoever_rides_from_the_map_is_not_greeted_on_the_way()
    {
        OpenTheZoo("late");
        Hud.ShowLevelSelect();
        Frames(60);
        bool isGreeted = false;
        // The body of Greet does not run when it is queued, but when the queue takes its first
        // step. So isGreeted tells whether the popup was really begun.
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(Greet());
        UIPopupManager.Instance.ContinuePopupExecute();
        Frames(60);
        State.RideIn(Area.Savannah);
        ArriveOnTheTrack();
        Assert.False(isGreeted);

        Steps Greet()
        {
            isGreeted = true;
            yield break;
        }
    }
}
