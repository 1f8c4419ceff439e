/*
 * Rides guest animals through the states of a run and checks that nothing goes wrong and that the
 * king's rider stays on. The names in the content folder are joined by five more, so a new guest
 * there is tested without a change here.
 */
using Game.Tests.Rides;

namespace Game.Tests.Vip;

public sealed class GuestRides : RideGame
{
    public static TheoryData<string> Guests => [.. Content.Names("Animals/vip"), "unicorn", "luckyLamb", "reviveBird", "cat", "dog"];

    [Theory, MemberData(nameof(Guests))]
    public void Each_guest_carries_the_rider_through_calm_and_anger_and_on_his_lap_of_honour(string guest)
    {
        var animal = Mount(guest);
        Along(animal, 6);
        Enrage(animal);
        Along(animal, 4);
        Scene.Add(LapOfHonour.Build("Emblem", 200));
        Frames(2);
        NothingWentWrong();
    }

    [Fact]
    public void King_Amber_eats_whatever_a_tyrannosaur_eats_and_none_of_them_eats_him()
    {
        var king = Sit<AnimalTrex>("trexVIP");
        foreach (string prey in (string[])["raptor0", "lion0", "trex0"])
        {
            // Cleared before each prey so that the last meal can't hold up the next.
            king.eatTimer = 0;
            var meal = Place(prey, ahead: 3);
            Bump(king, meal);
            Assert.Equal((AnimalState.eaten, PlayerState.riding), (meal.state, Rider.state));
        }
        var hunter = (AnimalTrex)Place("trex0", ahead: 0);
        (hunter.trexState, hunter.currentAngle) = (AnimalTrex.TrexState.running, 0);
        // The hunter starts five units back along z and has 12 frames to reach the king.
        hunter.Position = king.Position - new Vector3(0, 0, 5);
        Frames(12);
        Assert.Equal(PlayerState.riding, Rider.state);
    }
}
