/*
 * Brings a steed's sound or the hum of an aimed-at animal to life, ends its cause in one of
 * several ways and asks Sounds whether it still plays. The first test leaves the ride by a fall,
 * to the zoo or into another ride; the second ends the aiming. Both first wait for or assert the
 * sound, since silence afterwards would otherwise prove nothing.
 */
namespace Game.Tests.Road;

/// <summary>A steed's sounds end with the ride, whichever way leads out of it.</summary>
public class SteedSoundTests : RoadGame
{
    [Theory]
    [InlineData("wombat0", "EmitDig", "home"), InlineData("wombat0", "EmitDig", "another ride")]
    [InlineData("pangolin0", "EmitRoll", "fall"), InlineData("pangolin0", "EmitRoll", "another ride"), InlineData("penguin0", "EmitSlide", "fall")]
    public void Nobody_hears_it_afterwards(string animal, string sound, string way)
    {
        OpenTheZoo();
        ZooManager.Instance.AddDatabaseAnimal(animal);
        ZooManager.Instance.SetStartingAnimal(AnimalManager.Instance.GetAnimalVariant(animal)!, isRandom: false);
        Ride();
        CheatOptions.Current.IsInvincible = true;
        PlayUntil(() =>
        {
            Input.Feed(0, new(Screen.Width / 2, Screen.Height * 0.3f), down: true);
            return Sounds.IsPlaying(sound);
        }, atMost: 15);
        // Kept so that another ride can be told by State.Ride being a different object.
        var ride = State.Ride;
        if (way == "fall") Fall();
        else
        {
            State.Pause();
            if (way == "home") State.TransitionGameToZoo(animalToFocusOnArrival: null);
            else State.TransitionToNormalGame();
            // The next steed is a zebra, so the animal under test cannot start its sound again in
            // the new ride.
            ZooManager.Instance.SetStartingAnimal(AnimalManager.Instance.GetAnimalVariant("zebra0")!, isRandom: false);
            PlayUntil(() =>
            {
                // The reward screen may open on the way out and would hold up the journey until it
                // is continued.
                if (Hud.missionRewardScreen is { continueButton.Shown: true } pay) pay.Continue();
                return way == "home" ? State.gameState == GameState.Zoo : State.Ride != ride;
            }, atMost: 20);
        }
        Frames(60);
        Assert.False(Sounds.IsPlaying(sound));
    }

    /// <summary>The rider sits on that animal after a catch, and would hear its hum through the whole ride.</summary>
    [Theory, InlineData("caught"), InlineData("let go"), InlineData("burnt")]
    public void Who_is_aimed_at_hums_until_something_becomes_of_it(string end)
    {
        const string hum = "FXAnimalHover";
        OpenTheZoo();
        Ride();
        PlayUntil(static () => Rider.Position.Z > 30, atMost: 2);
        var (range, next) = (Rider.landingRange!,
            AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant("zebra0")!, Rider.Position + new Vector3(0, 0, 6), 0, true)!);
        range.Object.On = true;
        // The animal is entered as a target by hand, so GetLandingTarget can pick it without the
        // rider having to jump and aim.
        range.possibleLandingTargets.Add(next);
        range.GetLandingTarget();
        Assert.True(Sounds.IsPlaying(hum, next.Object));
        if (end == "caught") Rider.Run(Rider.LandingSequence(next));
        else if (end == "let go") range.Object.On = false;
        else Rider.MountedCrash(hitHighObstacle: false, Player.Burnt, withoutCrashAnim: true);
        Frames(30);
        // Being caught makes the animal the steed, the other two ends do not, and the hum must be
        // silent after all three.
        Assert.Equal((end == "caught", false), (Rider.steed == next, Sounds.IsPlaying(hum)));
    }
}
