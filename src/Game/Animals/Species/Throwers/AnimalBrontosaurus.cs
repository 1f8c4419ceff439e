namespace Trovano;

/// <summary>So long that its head knows the way before its body does.</summary>
public sealed class AnimalBrontosaurus : AnimalThrower
{
    const float FollowsRidden = 8, FollowsInTheHerd = 16;

    /// <summary>Degrees by which the head is ahead of the body, and the tail behind.</summary>
    float headYaw;

    protected override void SetupRide() { }

    protected override void CalculateCurrentAngle()
    {
        float body = currentAngle;
        base.CalculateCurrentAngle();
        if (speed > 0) Follow(body, currentAngle, FollowsRidden);
    }

    protected override void HurlstormBehaviour()
    {
        float body = currentAngle;
        base.HurlstormBehaviour();
        Follow(body, currentAngle, FollowsInTheHerd);
        SetYaw(currentAngle);
    }

    void Follow(float body, float head, float rate)
    {
        currentAngle = body + Math.Clamp(rate * Time.Step, 0, 1) * Angles.Difference(body, head);
        headYaw = Angles.Difference(currentAngle, head);
    }

    /// <summary>On top of the steps that its animator has just made.</summary>
    public override void OnAfterUpdate()
    {
        base.OnAfterUpdate();
        if (anim?.Rig is not { } rig) return;
        float turn = headYaw * Angles.ToRadians;
        rig.Turn(Joint.Neck, 0, turn, 0);
        rig.Turn(Joint.Tail1, 0, -turn, 0);
    }

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
        DropCoins(obstacle, Learned(UpgradeKeys.specialCoins));
    }
}
