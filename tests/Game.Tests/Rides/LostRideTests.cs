/*
 * Moves a ridden steed 60 to either side in mid-ride and requires a crash to end the ride soon
 * after.
 */
using Game.Tests.Road;

namespace Game.Tests.Rides;

public class LostRideTests : RoadGame
{
    [Theory]
    [InlineData(60)]
    [InlineData(-60)]
    public void Who_slips_past_a_wall_does_not_ride_on_for_ever(float aside)
    {
        OpenTheZoo();
        Ride();
        Rider.steed!.Position += new Vector3(aside, 0, 0);
        PlayUntil(static () => Rider.state == PlayerState.crashed, atMost: 3);
    }
}
