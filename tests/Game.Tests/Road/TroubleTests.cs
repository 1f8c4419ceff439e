/*
 * Breaks one thing at a time on the way between zoo and track, and checks that the game still
 * reaches a state from which the player can go on. Each test opens the zoo with a helper from
 * RoadGame, replaces or destroys something that a coming step uses, and then plays frames until
 * the expected state arrives or the time allowed is over.
 */
namespace Game.Tests.Road;

/// <summary>Whatever fails behind the wipe, the player is back in the zoo and can go on.</summary>
public class TroubleTests : RoadGame
{
    [Fact]
    public void A_world_that_does_not_come_leads_back_to_the_zoo()
    {
        OpenTheZoo();
        var worlds = WorldManager.Instance.WorldList;
        var savannah = worlds[(int)Area.Savannah];
        // The list belongs to the shared manager, so the real entry is kept aside and put back
        // below; the ride at the end needs it.
        worlds[(int)Area.Savannah] = new() { area = (Area)99 };
        Touch("Zoo/bar_bot/PlayPlace/Play");
        PlayUntil(static () => State.gameState == GameState.Transitioning, atMost: 1);
        PlayUntil(static () => State.gameState == GameState.Zoo && IsUncovered && HudState() == "UI_zooOpen", atMost: 20);
        Assert.NotNull(ZooAirshipManager.Instance.GetAirship());
        Assert.NotNull(Scene.First<UIToast>());

        worlds[(int)Area.Savannah] = savannah;
        Ride();
    }

    [Fact]
    public void A_way_that_breaks_off_before_the_wipe_is_told_too()
    {
        OpenTheZoo();
        Touch("Zoo/bar_bot/PlayPlace/Play");
        PlayUntil(static () => Rider.steed is { state: AnimalState.launching }, atMost: 5);
        // The next step of the launch needs the recorder, and throws.
        RecordVideoManager.Instance.Destroy();
        PlayUntil(static () => State.gameState == GameState.Zoo && IsUncovered && HudState() == "UI_zooOpen", atMost: 5);
        Assert.Equal(Texts.Get("wayBlocked"), Scene.First<UIToast>()?.toast.Value);
    }

    [Fact]
    public void A_fall_comes_to_its_results_though_a_feature_fails_on_the_way()
    {
        OpenTheZoo();
        Ride();
        // The recorder is needed when the ride ends, and again before the results.
        RecordVideoManager.Instance.Destroy();
        FallAndSeeTheResults();
        Touch("Results/bar_bot/Button_Zoo");
        ArriveAtHome();
    }

    [Fact]
    public void A_ride_that_cannot_be_repeated_ends_in_the_zoo()
    {
        OpenTheZoo();
        Ride();
        FallAndSeeTheResults();
        // With the world's object gone there is nothing left to repeat the ride in. The ride after
        // it proves that the zoo can load a world again.
        LevelSpawner.Instance.currentWorld!.Object.Destroy();
        Touch("Results/bar_bot/Next/Retry");
        PlayUntil(static () => State.gameState == GameState.Zoo && IsUncovered && HudState() == "UI_zooOpen", atMost: 20);
        Ride();
    }
}
