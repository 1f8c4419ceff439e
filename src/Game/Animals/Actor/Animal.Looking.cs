namespace Trovano;

// What the animal's AI finds out about its surroundings before it decides.
public partial class Animal
{
    const float EyeHeight = 0.2f;

    /// <summary>The layers that the animal runs round.</summary>
    public Layers objectsToPathAround = Layers.RaycastObstacle | Layers.SideObstacle;

    Vector3 BodySize => boxCollider?.Size ?? Vector3.One;

    /// <summary>A point beside the animal, given in metres along its own axes.</summary>
    Vector3 Beside(float x, float y, float z) => Position + Vector3.Transform(new(x, y, z), Object.Rotation);

    public Threat IsClearForward(Layers layerMask)
    {
        const float sight = 15, whiskers = 0.7f;
        var size = BodySize;
        float side = size.X / 2 + whiskers, half = size.Z / 2;
        var nearest = Threat.None;
        for (int i = 0; i < 3; i++)
        {
            float x = i switch { 0 => side, 1 => -side, _ => 0 };
            if (Physics.Ray(Beside(x, EyeHeight, 0), Object.Forward, half + sight, layerMask) is not { } hit) continue;
            if (hit.Distance - half < nearest.dist) nearest = new(hit.Object, hit.Point, hit.Distance - half);
            // The ray straight ahead tells best on which side to pass.
            else if (i == 2 && hit.Object == nearest.transform) nearest = nearest with { pointOfRayImpact = hit.Point };
        }
        return nearest;
    }

    public Threat IsClearLeft() => IsClearBeside(-1);
    public Threat IsClearRight() => IsClearBeside(1);

    Threat IsClearBeside(int side)
    {
        const float sight = 2;
        var size = BodySize;
        var nearest = Threat.None;
        for (int end = 1; end >= -1; end -= 2)
            if (Physics.Ray(Beside(0, EyeHeight, end * size.Z / 2), Object.Right * side, size.X / 2 + sight, objectsToPathAround) is { } hit
                && hit.Distance - size.X / 2 < nearest.dist) nearest = new(hit.Object, default, hit.Distance - size.X / 2);
        return nearest;
    }

    /// <summary>The obstacle in which the animal stands, if any. The ray starts below the ground.</summary>
    public GameObject? CheckFromAbove()
    {
        float half = BodySize.X / 2;
        return (Over(half) ?? Over(-half))?.Object;
    }

    Hit? Over(float x) => Physics.Ray(Beside(x, -5, 0), Vector3.UnitY, 6, Layers.RaycastObstacle | Layers.SideObstacle);

    public void TeleportOutOfObstacle() => Position += new Vector3(0, 0, 9);
}
