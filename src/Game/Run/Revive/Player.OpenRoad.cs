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

    /// <summary>The first moment after the photo is like the one after a landing.</summary>
    public void BackFromThePhoto()
    {
        startImmunityTimer = 2 * startImmunityTimerMax;
        ClearTheWay();
    }
}
