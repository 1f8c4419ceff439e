namespace Trovano;

/// <summary>Makes jumps livelier: the rider's body stretches as he jumps off and is squashed as he lands.</summary>
[Order(-45)]
public sealed class RiderThrill : Component
{
    readonly ThrillFeel feel = RunFeel.Tuned.Thrill;

    PlayerState before;

    /// <summary>How much longer than usual the body was made, as a share, and seconds since then.</summary>
    float spring, sprungFor = float.MaxValue;

    public override void OnUpdate()
    {
        var rider = Player.Instance;
        if (rider.state != before) React(rider.state);
        before = rider.state;
        Spring(rider.offset.Live);
    }

    void React(PlayerState now)
    {
        if (now == PlayerState.flying) (spring, sprungFor) = (feel.Stretch, 0);
        else if (now == PlayerState.riding && before == PlayerState.landing) (spring, sprungFor) = (-feel.Squash, 0);
    }

    void Spring(GameObject? body)
    {
        if (body is null || sprungFor > feel.SpringSeconds) return;
        sprungFor += Time.RealStep;
        float left = MathF.Max(0, 1 - sprungFor / feel.SpringSeconds);
        float longer = spring * left * left * MathF.Cos(sprungFor / feel.SpringSeconds * MathF.Tau);
        body.LocalScale = new(1 - longer / 2, 1 + longer, 1 - longer / 2);
    }
}
