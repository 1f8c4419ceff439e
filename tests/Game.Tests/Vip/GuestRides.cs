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
}
