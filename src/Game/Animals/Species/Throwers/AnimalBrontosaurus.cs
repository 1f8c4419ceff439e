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
        if (speed > 0) headYaw = FollowTheHead(body, FollowsRidden);
    }

    protected override void HurlstormBehaviour()
    {
        float body = currentAngle;
        base.HurlstormBehaviour();
        headYaw = FollowTheHead(body, FollowsInTheHerd);
        SetYaw(currentAngle);
    }

    /// <summary>On top of the steps that its animator has just made.</summary>
    public override void OnAfterUpdate()
    {
        base.OnAfterUpdate();
        BendBy(headYaw);
    }

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
        DropCoins(obstacle, Learned(UpgradeKeys.specialCoins));
    }
}
