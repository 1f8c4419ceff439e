namespace Engine;

/// <summary>What a ray or a flying ball meets: how far it got, the point on the surface and the way out of it.</summary>
public readonly record struct Hit(Collider Collider, float Distance, Vector3 Point, Vector3 Normal)
{
    public GameObject Object => Collider.Object;
}
