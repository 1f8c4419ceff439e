namespace Trovano;

public partial class Animal
{
    const float Free = 100;

    public Threat IsClearForward(Layers layerMask)
    {
        var size = boxCollider?.Size ?? new(2, 2, 3);
        var nearest = new Threat(null, default, Free);
        for (int side = -1; side <= 1; side++)
        {
            var from = Position + Object.Right * (side * (size.X / 2 + 0.7f)) + new Vector3(0, 0.2f, 0);
            if (Physics.Ray(from, Object.Forward, size.Z / 2 + 15, layerMask) is { } hit && hit.Distance - size.Z / 2 < nearest.dist)
                nearest = new(hit.Object, hit.Point, hit.Distance - size.Z / 2);
        }
        return nearest;
    }

    public Threat IsClearLeft() => Beside(-1);
    public Threat IsClearRight() => Beside(1);

    Threat Beside(int side)
    {
        var size = boxCollider?.Size ?? new(2, 2, 3);
        var nearest = new Threat(null, default, Free);
        for (int end = -1; end <= 1; end += 2)
        {
            var from = Position + Object.Forward * (end * size.Z / 2) + new Vector3(0, 0.2f, 0);
            if (Physics.Ray(from, Object.Right * side, size.X / 2 + 2, Layers.RaycastObstacle | Layers.SideObstacle) is { } hit && hit.Distance - size.X / 2 < nearest.dist)
                nearest = new(hit.Object, default, hit.Distance - size.X / 2);
        }
        return nearest;
    }

    public GameObject? CheckFromAbove()
    {
        float half = (boxCollider?.Size.X ?? 2) / 2;
        return (Under(half) ?? Under(-half))?.Object;
    }

    Hit? Under(float side) => Physics.Ray(Position + Object.Right * side - new Vector3(0, 5, 0), Vector3.UnitY, 6, Layers.RaycastObstacle | Layers.SideObstacle);

    public void TeleportOutOfObstacle() => Position += new Vector3(0, 0, 9);
}
