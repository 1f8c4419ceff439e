namespace Trovano;

/// <summary>Something small that follows an animal, as if it were towed.</summary>
public class AnimalFollower : Component
{
    public float followDistance = 2;

    /// <summary>The animal's back, or null if it follows no animal.</summary>
    public GameObject? target;
    public Vector3 previousPosition;

    public override void OnStart()
    {
        previousPosition = Position;
        Init();
    }

    protected virtual void Init() { }
    public override void OnUpdate() => UpdatePosition();

    public virtual void SetTarget(Animal? animal)
    {
        if (animal is null) return;
        target = animal.playerJoint;
        Position = previousPosition = (target ?? animal.Object).Position - new Vector3(0, 0, followDistance);
    }

    /// <summary>Whether it is removed when its animal is used again.</summary>
    public virtual bool ShouldDestroyOnSpawn() => true;

    /// <summary>It may hang on the animal and be carried along, so it first goes back to where it was in the last frame.</summary>
    protected virtual void UpdatePosition()
    {
        if (target.Live is not { } leader) return;
        var way = leader.Position - previousPosition;
        if (way.Length() is > 0.00001f and var length)
        {
            Position = leader.Position - way / length * followDistance;
            Object.Rotation = Angles.Looking(way);
        }
        else Position = leader.Position;
        previousPosition = Position;
    }

    public virtual void AnimalLandedOn() { }
}
