namespace Trovano;

// Whoever has just landed cannot have steered yet, so nothing that stood behind the landing ends his ride.
public partial class Animal
{
    public bool immuneToObstaclesWhileBoosting = true;

    bool IsSettling => immuneToAnimals || Player.Instance.startImmunityTimer >= 0;

    /// <summary>What can be broken bursts; round everything else it slips.</summary>
    void GetPast(Obstacle obstacle)
    {
        if (obstacle is { indestructable: false, destructionEffectsPrefab: not null }) SmashObstacle(obstacle);
        else if (PartBefore(obstacle) is { } part) Run(SlipPast(part));
    }

    /// <summary>An arch has a post on each side.</summary>
    Collider? PartBefore(Obstacle obstacle) =>
        obstacle.colliders.Where(part => part.Object == obstacle.Object).MinBy(part => MathF.Abs(part.Bounds.Centre.X - Position.X));

    Steps SlipPast(Collider thing)
    {
        const float seconds = 0.12f, gap = 0.3f;
        var (front, body) = (frontCollider!.Bounds, thing.Bounds);
        var path = LevelSpawner.Instance.GetPathStateAt(body.Centre.Z);
        float needed = front.Size.X + 2 * gap;
        bool toTheLeft = path.rightWallX - body.Max.X < needed || body.Min.X - path.leftWallX >= needed && front.Centre.X < body.Centre.X;
        float aside = toTheLeft ? body.Min.X - gap - front.Max.X : body.Max.X + gap - front.Min.X;
        for (float left = seconds; left > 0; left -= Time.Step)
        {
            Position += new Vector3(aside * MathF.Min(Time.Step, left) / seconds, 0, 0);
            yield return NextFrame;
        }
    }
}
