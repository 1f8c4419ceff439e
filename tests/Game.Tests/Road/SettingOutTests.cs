/*
 * Seats the rider on each animal of the regular airship in turn and checks that he still rides
 * after three seconds under a resting finger. Each round makes the animal the starting one, ends
 * the current ride and begins the next through Retry. Falls are collected and judged at the end,
 * so one run of the test names all unlucky steeds with their causes.
 */
namespace Game.Tests.Road;

public class SettingOutTests : RoadGame
{
    /// <summary>One species used to end every third ride in its first frame, and alligators ended one in seven of all others.</summary>
    [Fact]
    public void Whatever_he_sits_on_a_rider_who_does_not_steer_yet_rides_for_his_first_seconds()
    {
        const int ridesOfTheOddOne = 10;
        OpenTheZoo("late");
        Ride();
        string[] herd =
            [.. AnimalManager.Instance.GetAnimalsMeta().Where(static species => AnimalManager.Instance.GetAnimalAirshipType(species) == ZooAirshipType.REGULAR)
                .Select(static species => species.genusName.Name + "0").Where(static skin => AnimalManager.Instance.GetAnimalVariant(skin) is not null)];
        var falls = new List<string>();
        // The emu gets ten more rides because its falls came by chance. At one in three, ten rides
        // would all go well only about 17 times in 1,000.
        foreach (string steed in herd.Concat(Enumerable.Repeat("emu0", ridesOfTheOddOne)))
        {
            ZooManager.Instance.AddDatabaseAnimal(steed);
            ZooManager.Instance.SetStartingAnimal(AnimalManager.Instance.GetAnimalVariant(steed)!, isRandom: false);
            Fall();
            Frames(1);
            State.Retry();
            PlayUntil(static () => Rider.state == PlayerState.waitingForStart, atMost: 5);
            PlayUntil(static () => Rider.state != PlayerState.waitingForStart, atMost: 5);
            Assert.Equal(steed, Rider.steed!.animalVariantMeta!.id);
            for (double end = Time.Now + 3; Time.Now < end && Rider is { state: PlayerState.riding, IsFalling: false };)
            {
                Input.Feed(0, new(Screen.Width / 2, Screen.Height * 0.3f), down: true);
                Loop.Frame();
            }
            if (Rider is not { state: PlayerState.riding, IsFalling: false }) falls.Add($"{steed}: {State.Ride.Fall?.How} {State.Ride.Fall?.Whom?.id}");
        }
        Assert.Empty(falls);
        NothingWentWrong();
    }
}
