/*
 * Checks what the player is told about energy, at the results and in the zoo. Both tests set the
 * last ship and the stock directly on the managers, let the game run on, and read the buttons and
 * texts it then shows.
 */
namespace Game.Tests.Road;

public class NoEnergyTests : RoadGame
{
    /// <summary>Rides from the first ship are free; those from the others cost energy or air.</summary>
    [Theory]
    [InlineData(ZooAirshipType.REGULAR, 0, true, false)]
    [InlineData(ZooAirshipType.SPACE, 0, false, false)]
    [InlineData(ZooAirshipType.SPACE, 9, true, false)]
    [InlineData(ZooAirshipType.OCEAN, 0, false, true)]
    [InlineData(ZooAirshipType.OCEAN, 9, true, false)]
    public void The_results_offer_what_can_be_paid(ZooAirshipType ship, int stock, bool again, bool dive)
    {
        OpenTheZoo();
        Ride();
        // Ship and stock are set after the ride has begun, so its start cannot use up the stock,
        // and before the results are built from them.
        ZooAirshipManager.Instance.lastAirshipLoaded = ship;
        (EnergyManager.Instance.Energy, EnergyManager.Instance.Cannisters) = (stock, stock);
        FallAndSeeTheResults();
        var results = Hud.uiAnim!.Object.Find("Results")!;
        Assert.Equal((again, dive), (results.Find("bar_bot/Next/Retry")!.Shown, results.Find("bar_bot/Next/NoEnergy/Play")!.Shown));
    }

    /// <summary>The counter used to show 0 while the play button already showed 90.</summary>
    [Fact]
    public void The_play_button_and_the_counter_tell_the_same_energy_while_it_comes_in()
    {
        OpenTheZoo("late");
        AnswerGreetings();
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.SPACE;
        EnergyManager.Instance.Energy = 0;
        Frames(240);
        EnergyManager.Instance.EarnEnergy(90, energyCapped: false);
        var counter = Hud.zoo!.Object.GetInChildren<EnergyCounterUI>()!;
        // The waits add up, so the texts are compared 1, 6 and 126 frames after the gain. On the
        // way any number will do if both agree; only the end must be 90.
        foreach (int frames in (int[])[1, 5, 120])
        {
            Frames(frames);
            Assert.Equal(Texts.Format("energyRemaining", int.Parse(counter.energyText!.Value, null)), Hud.playButtonNote!.Value);
        }
        Assert.Equal("90", counter.energyText!.Value);
    }
}
