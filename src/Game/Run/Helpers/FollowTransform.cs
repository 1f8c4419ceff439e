namespace Trovano;

/// <summary>Keeps its object at the place of another object.</summary>
[Order(75)]
public sealed class FollowTransform : Component
{
    public GameObject? target;

    public override void OnAfterUpdate()
    {
        if (target.Live is { } leader) Position = leader.Position;
    }
}
