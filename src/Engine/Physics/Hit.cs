namespace Engine;

/// <summary>What a ray or a flying ball has hit: the distance it flew, the point on the surface, and the direction out of the surface.</summary>
public readonly record struct Hit(Collider Collider, float Distance, Vector3 Point, Vector3 Normal)
{
    public GameObject Object => Collider.Object;
}
