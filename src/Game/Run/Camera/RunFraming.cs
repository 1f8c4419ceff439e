namespace Trovano;

/// <summary>
/// How a ride is seen from the point that the rig follows. While the player rides, the camera is close, so that steed and herd are large;
/// in a flight it rises with him until the whole ring of the lasso is in the picture.
/// </summary>
[Order(62)]
public sealed class RunFraming : Component
{
    readonly CameraFeel feel = RunFeel.Tuned.Camera;

    /// <summary>From 0 while the player rides to 1 while he is in the air.</summary>
    float aloft;

    /// <summary>How far the camera moves after a rider who is beside the followed point or higher than a usual saddle.</summary>
    Vector3 shift;

    /// <summary>Metres that the camera rises to look over a long neck or a huge back.</summary>
    float over;

    public CameraView View
    {
        get
        {
            float share = Ease.SineInOut(aloft);
            var rider = shift - new Vector3(0, 0, feel.Lead);
            return new(
                rider + Vector3.Lerp(feel.Riding.From, feel.Flying.From, share) + new Vector3(0, over, 0),
                rider + Vector3.Lerp(feel.Riding.At, feel.Flying.At, share) + new Vector3(0, 0, over * feel.LooksAhead),
                float.Lerp(feel.Riding.Degrees, feel.Flying.Degrees, share),
                CameraRig.OfTheLand);
        }
    }

    // Uses real time, because the slow motion of a flight must not slow down the camera's rise.
    public override void OnAfterUpdate()
    {
        var rider = Player.Instance;
        if (GM.Instance.gameState == GameState.Paused) return;
        bool flies = rider.state is PlayerState.flying or PlayerState.landing;
        aloft = Math.Clamp(aloft + Time.RealStep / (flies ? feel.RisingSeconds : -feel.SinkingSeconds), 0, 1);
        shift = Vector3.Lerp(shift, WayTo(rider), Share(feel.FollowsBy));
        over = float.Lerp(
            over,
            rider is { state: PlayerState.riding, steed: { Alive: true } steed } ? MathF.Max(Crown(steed) - feel.UsualCrown, 0) * feel.LooksOver : 0,
            Share(feel.RisesBy));
    }

    static float Share(float eachSecond) => MathF.Min(eachSecond * Time.RealStep, 1);

    /// <summary>Metres from the feet of the animal to the top of its head, or to the hat of whoever sits on it.</summary>
    static float Crown(Animal steed)
    {
        const float rider = 2.6f;
        float head = steed.skinnedMeshRenderer?.Mesh?.Bounds.Max.Y ?? 0, seat = steed.playerJoint?.LocalPosition.Y ?? 0;
        return MathF.Max(head * steed.Object.LocalScale.Y, seat * steed.Object.LocalScale.Y + rider);
    }

    Vector3 WayTo(Player rider)
    {
        var point = CameraTarget.Instance;
        if (point.state != CameraTargetState.leadPlayer || rider.state == PlayerState.waitingForStart) return Vector3.Zero;
        if (rider.state is PlayerState.crashed or PlayerState.UI) return shift with { Z = MathF.Min(shift.Z, -feel.BackWhileHalted) };
        float aside = (rider.Position.X - point.Position.X) * feel.FollowsAside, above = MathF.Max(rider.Position.Y - feel.UsualSaddle, 0);
        var target = rider.state == PlayerState.landing ? rider.target : rider.landingRange.Live?.targetedAnimal;
        if (target.Alive) aside += (target.Position.X - rider.Position.X) * feel.LeansToTarget;
        float back = above * feel.StepsBack + (TimeManager.Instance.Paused ? feel.BackWhileHalted : 0);
        return new(aside, above * feel.FollowsUp, -back);
    }
}
