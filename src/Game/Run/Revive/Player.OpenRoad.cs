namespace Trovano;

// Who comes back into the saddle after a fall or a photo has looked at something else: the next rock would end his ride before he has steered.
public sealed partial class Player
{
    /// <summary>Behind the page that still covers the track, so that nobody sees anything vanish. Walls, arches and drops stay.</summary>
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

    /// <summary>As at the start of a ride: he has his first seconds, and needs no finger until he has jumped.</summary>
    /// <param name="press">Seconds in which the press that brought him back may end. It is no jump, however short it was.</param>
    void RideOnAnew(float press)
    {
        (leftFirstAnimal, pressEndsUnheard) = (false, press);
        startImmunityTimer = RunFeel.Tuned.Start.SafeSeconds;
        ClearTheWay();
    }
}
