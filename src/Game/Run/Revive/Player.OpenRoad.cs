namespace Trovano;

// Clears the road ahead of a rider who comes back after a fall or a photo. He has looked at something else, and the next rock would end his ride before
// he has steered.
public sealed partial class Player
{
    /// <summary>
    /// Removes the obstacles ahead while a page still covers the track, so that the player sees nothing vanish. Walls, arches and drops
    /// stay.
    /// </summary>
    public void OpenTheRoad()
    {
        const float behind = 3, high = 20;
        var road = RunFeel.Tuned.OpenRoad;
        var reach = new Vector3(road.Width / 2, high, (road.Ahead + behind) / 2);
        Physics.OverlapBox(Position + new Vector3(0, 0, reach.Z - behind), reach, shaken, Layers.Obstacle);
        foreach (var collider in shaken)
            if (collider.Get<Obstacle>() is { isEdge: false } thing) thing.TakeAway();
    }

    public void BackFromThePhoto()
    {
        const float click = 0.4f;
        RideOnAnew(click);
    }

    /// <summary>As at the start of a ride, the rider is safe for a few seconds, and no finger has to lie on the screen until he has jumped.</summary>
    /// <param name="press">Seconds in which the press that brought him back may end. Its release is no jump.</param>
    void RideOnAnew(float press)
    {
        (leftFirstAnimal, pressEndsUnheard) = (false, press);
        startImmunityTimer = RunFeel.Tuned.Start.SafeSeconds;
        ClearTheWay();
    }
}
