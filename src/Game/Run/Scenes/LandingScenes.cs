/*
 * Each scene rides off, clears the track and lets the rider land on a zebra made for the purpose.
 * Land starts the ride and hands JumpOn to the player as a coroutine. JumpOn places the zebra 16
 * metres ahead, with a prop 16 metres behind it or turned beside the right wall.
 */
namespace Trovano;

/// <summary>The second after a landing with an obstacle close ahead. The picture must show why the ride can go on.</summary>
sealed class LandingScenes : RideScenes
{
    [Scene] void BeforeARock() => Land("boulder");
    [Scene] void BeforeATree() => Land("baobab");
    [Scene] void BesideATree() => Land("baobab", aside: 1.6f);
    [Scene] void AtTheWall() => Land(prop: null, heading: 40);

    void Land(string? prop, float aside = 0, float heading = 0)
    {
        Ride(4.3f, () =>
        {
            // Must come before JumpOn, because it recycles every animal but the steed and would
            // take the zebra too.
            RideIntoIt();
            Player.Instance.Run(JumpOn(prop, aside, heading));
        }, safe: false);
        Moments = (12, 0.08f);
    }

    static Steps JumpOn(string? prop, float aside, float heading)
    {
        // Setting out at 3.2 of the ride's 4.3 seconds leaves 1.1 for the landing.
        const float setsOut = 3.2f, toTheZebra = 16, behindIt = 16, besideTheWall = 3;
        yield return Waits.Until(static () => Time.Real > setsOut);
        var rider = Player.Instance;
        var place = rider.steed!.Position + new Vector3(0, 0, toTheZebra);
        if (heading > 0) place.X = LevelSpawner.Instance.GetPathStateAt(place.Z).rightWallX - besideTheWall;
        var zebra = AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant("zebra0")!, place, 0, true)!;
        (zebra.Position, zebra.currentAngle) = (place, heading);
        if (prop is not null) Resources.Template($"Worlds/Savannah/Obstacles/{prop}")!.Copy(place + new Vector3(aside, 0, behindIt));
        yield return Waits.All(rider.LandingSequence(zebra));
    }
}
