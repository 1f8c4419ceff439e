/*
 * Plays whole rounds of riding, falling, retrying and going home, mostly through the buttons a
 * player touches. Travel waits for each arrival and limits how long the screen may stay dark. The
 * tests then look at what a round leaves behind: the filming camera, the report's runs and metres,
 * the game count and the world.
 */
namespace Game.Tests.Road;

public class RoundTests : RoadGame
{
    [Fact]
    public void A_player_rides_falls_rides_again_and_comes_home_by_touches_alone()
    {
        OpenTheZoo();
        Ride();
        Assert.True(IsUncovered);

        FallAndSeeTheResults();
        Touch("Results/bar_bot/Next/Retry");
        Travel(static () => Rider.state == PlayerState.riding && HudState() == "UI_gameStart");
        Assert.True(IsUncovered);

        FallAndSeeTheResults();
        Touch("Results/bar_bot/Button_Zoo");
        Travel(static () => HudState() == "UI_zooOpen" && IsUncovered);
        Assert.Equal(GameState.Zoo, State.gameState);
        NothingWentWrong();
        // Another ride from the zoo proves that its buttons still work after the return.
        Ride();
    }

    [Fact]
    public void The_rider_who_is_filmed_for_the_results_is_gone_with_them()
    {
        OpenTheZoo();
        Ride();
        FallAndSeeTheResults();
        Assert.Single(Filming());

        Touch("Results/bar_bot/Next/Retry");
        Travel(static () => Rider.state == PlayerState.riding && HudState() == "UI_gameStart");
        Assert.Empty(Filming());

        // A camera with a Target draws into that target, which sets the one filming for the
        // results apart from the others.
        static List<Camera> Filming()
        {
            var cameras = new List<Camera>();
            Scene.GetAll(cameras);
            return cameras.FindAll(static c => c.Object.Shown && c.Target is not null);
        }
    }

    [Fact]
    public void The_report_counts_a_run_once_although_it_is_tried_again()
    {
        OpenTheZoo();
        var witness = Witness.Call();
        Ride();
        // With the front collider off, obstacles ahead do not end the run before it has covered
        // 120 metres.
        Rider.steed!.frontCollider!.Enabled = false;
        PlayUntil(static () => Rider.Position.Z > 120, atMost: 10);
        FallAndSeeTheResults();
        double first = witness.Meters;
        Touch("Results/bar_bot/Next/Retry");
        Travel(static () => Rider.state == PlayerState.riding && HudState() == "UI_gameStart");

        Assert.Equal(2, witness.Runs);
        Assert.Equal(first + Rider.Position.Z, witness.Meters, tolerance: 2);
    }

    [Fact]
    public void One_run_leads_straight_into_another_without_being_counted_twice()
    {
        OpenTheZoo();
        Ride();
        // Both are kept from before the restart: the count must stay the same, while the world
        // must be a new object.
        var (counted, world) = (State.TotalGameCount, LevelSpawner.Instance.currentWorld);
        State.StartGame();
        Travel(static () => State.gameState == GameState.Game && Rider.state == PlayerState.riding && IsUncovered);
        Assert.NotSame(world, LevelSpawner.Instance.currentWorld);
        Assert.Equal((counted, "UI_gameStart"), (State.TotalGameCount, HudState()));
        NothingWentWrong();
    }
}
