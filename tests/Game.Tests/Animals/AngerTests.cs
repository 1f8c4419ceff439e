/*
 * Rides a steed through its stages of anger and notes when each begins and how strongly it bucks.
 * The ride is shortened to 10 seconds with a warning of 2, and each frame steers, reads the
 * outcome and centres the steed again.
 */
using Game.Tests.Run;

namespace Game.Tests.Animals;

public class AngerTests : RunGame
{
    [Fact]
    public void A_ride_is_calm_then_a_warning_then_wild_and_then_it_bucks()
    {
        BeginRun();
        SendHerdAway();
        var steed = Rider.steed!;
        (steed.runLength, steed.warningLength) = (10, 2);
        steed.Reset();
        steed.frontCollider!.Object.On = false;
        var begins = new List<double>();
        var bucks = new List<float>();
        double start = Time.Now;
        float lastBuck = 0;
        for (int stage = 0; bucks.Count < 3; Loop.Frame())
        {
            Assert.Equal(PlayerState.riding, Rider.state);
            KeepToTheMiddle(steed);
            if (steed.angerStage > stage) begins.Add(Math.Round(Time.Now - start, 1));
            stage = steed.angerStage;
            steed.Turn(1);
            // In stage 2 the steed doesn't obey the player.
            Assert.Equal(stage == 2 ? 0 : 1, steed.inputThisFrame);
            steed.ForceCenter();
            Assert.Equal(stage > 0, Scene.First<AngerSteam>()!.left!.Rate > 0);
            if (steed.buckSize != lastBuck) bucks.Add(lastBuck = steed.buckSize);
        }
        // The warning begins at 10 - 2 = 8, wildness at 10, and bucking once goingWildLength has
        // passed too.
        Assert.Equal([8, 10, Math.Round(10 + steed.goingWildLength, 1)], begins);
        Assert.Equal([0.29, 0.42, 0.61], bucks.Select(b => Math.Round(b, 2)));
    }
}
