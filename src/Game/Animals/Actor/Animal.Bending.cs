namespace Trovano;

// Some species are so long that the head turns first and the body follows.
public partial class Animal
{
    const float FollowsRidden = 8, FollowsInTheHerd = 16;

    /// <summary>Degrees by which the head is turned ahead of the body. The tail is turned by as much the other way.</summary>
    float headYaw;

    protected virtual bool BendsIntoTurns => false;

    void SteerRidden()
    {
        float body = currentAngle;
        CalculateCurrentAngle();
        if (BendsIntoTurns) FollowTheHead(body, FollowsRidden);
    }

    void SteerFree()
    {
        float body = currentAngle;
        HurlstormBehaviour();
        if (!BendsIntoTurns) return;
        FollowTheHead(body, FollowsInTheHerd);
        SetYaw(currentAngle);
    }

    void FollowTheHead(float body, float rate)
    {
        float head = currentAngle;
        currentAngle = body + Math.Clamp(rate * Time.Step, 0, 1) * Angles.Difference(body, head);
        headYaw = Angles.Difference(currentAngle, head);
    }

    /// <summary>Bends neck and tail, in addition to the animation of this frame.</summary>
    void Bend()
    {
        if (headYaw == 0 || anim?.Rig is not { } rig) return;
        float turn = headYaw * Angles.ToRadians;
        rig.Turn(Joint.Neck, 0, turn, 0);
        rig.Turn(Joint.Tail1, 0, -turn, 0);
    }
}
