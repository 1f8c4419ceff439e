namespace Trovano;

public partial class AnimalFlyer
{
    /// <summary>Metres from its place beside the rider at which it counts as arrived.</summary>
    const float Arrived = 6;

    /// <summary>
    /// How many metres ahead of the rider it wants to fly, and how many behind him it begins. If targetDistance were more than 15, no jump
    /// could reach it.
    /// </summary>
    public float targetDistance = 12, distanceStartBehind = 50;

    public float waitDuration = 6, waitTimer, leavingAscentSpeed = 7;
    public float currDistFromTarget;

    void KeepCompany()
    {
        var rider = Player.Instance;
        bool riderFlies = rider.state == PlayerState.flying;
        currDistFromTarget = rider.Position.Z + targetDistance - Position.Z;
        switch (flyingState)
        {
            case FlyingState.entering:
                Approach(riderFlies);
                hurlstormingSpeedModifier *= rider.speedScale;
                SetAnimBool("isIdle", false);
                ShowTheRoad();
                break;
            case FlyingState.waiting:
                ShowTheRoad();
                hurlstormingSpeedModifier = Catching(riderFlies ? 4 * targetDistance : targetDistance, 1);
                waitTimer += Time.Step;
                if (waitTimer <= waitDuration) break;
                flyingState = FlyingState.leaving;
                SetAnimTrigger("isFlapping");
                break;
            case FlyingState.leaving:
                currentHeight += leavingAscentSpeed * Time.Step;
                SetAnimBool("isIdle", false);
                break;
            case FlyingState.idle:
                hurlstormingSpeedModifier = 0;
                break;
        }
    }

    void Approach(bool riderFlies)
    {
        if (currDistFromTarget <= Arrived)
        {
            flyingState = FlyingState.waiting;
            SetAnimTrigger("isReset");
            return;
        }
        hurlstormingSpeedModifier = riderFlies ? 0.8f : Catching(targetDistance, 1.2f);
        currentHeight = startHeight + (cruiseHeight - startHeight) * Math.Clamp(1 - currDistFromTarget / distanceStartBehind, 0, 1);
    }

    /// <summary>
    /// It also hides the view when it comes from behind, and when it climbs away from a rider who has jumped off and looks for the next
    /// animal. Its wings are right before the camera then.
    /// </summary>
    protected override bool HidesTheSteed() =>
        base.HidesTheSteed() || state == AnimalState.running && Position.Z < Player.Instance.Position.Z
            && (flyingState == FlyingState.leaving || flyingState == FlyingState.entering && Player.Instance.state == PlayerState.riding);

    /// <summary>Keeps the animal to the side of the rider until he jumps, because its wings would hide the track ahead of him.</summary>
    void ShowTheRoad()
    {
        const float beside = 5, fromTheWall = 1, perSecond = 5;
        var rider = Player.Instance;
        float aside = Position.X - rider.Position.X;
        if (rider.state != PlayerState.riding || MathF.Abs(aside) > beside || LevelSpawner.Instance.GetPathStateAt(Position.Z) is not { isValid: true } track)
            return;
        bool hasRoom = aside > 0 ? rider.Position.X + beside + fromTheWall < track.rightWallX : rider.Position.X - beside - fromTheWall > track.leftWallX;
        float way = hasRoom == aside > 0 ? perSecond : -perSecond;
        Position += new Vector3(way * Time.Step, 0, 0);
    }

    /// <summary>A factor for its speed: 4 from far away, and less as it comes near.</summary>
    float Catching(float from, float slowest) => Math.Clamp(Helper2D.Map(currDistFromTarget, from, 0, 4, slowest), slowest, 4);
}
