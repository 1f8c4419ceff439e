namespace Trovano;

/// <summary>Goes where another object goes.</summary>
[Order(75)]
public sealed class FollowTransform : Component
{
    public GameObject? target;

    public override void OnAfterUpdate()
    {
        if (target.Live is { } leader) Position = leader.Position;
    }
}
