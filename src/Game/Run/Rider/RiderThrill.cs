namespace Trovano;

/// <summary>
/// What makes a jump feel like one: the body stretches as it leaves and is squashed as it lands, the eyes open wide, and
/// the wind can be seen.
/// </summary>
[Order(-45)]
public sealed class RiderThrill : Component
{
    readonly ThrillFeel feel = RunFeel.Tuned.Thrill;

    public Particles? wind;

    PlayerState before;

    /// <summary>0 on the ground to 1 in the air.</summary>
    float aloft;

    /// <summary>How much longer the body is than at rest, and how long ago that began.</summary>
    float spring, sprungFor = float.MaxValue;

    public override void OnUpdate()
    {
        var rider = Player.Instance;
        if (rider.state != before) React(rider.state);
        before = rider.state;
        bool flying = rider.state is PlayerState.flying;
        // Real time: the slow motion of a flight must not slow its own beginning.
        float step = Time.RealStep / feel.WideningSeconds;
        aloft = Math.Clamp(aloft + (flying ? step : -step), 0, 1);
        if (CameraController.Instance.views is { } views) views.wider = feel.WideDegrees * Ease.SineInOut(aloft);
        Spring(rider.offset.Live);
        Blow(rider, flying);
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

    void Blow(Player rider, bool flying)
    {
        if (wind is not { } streaks) return;
        bool fast = rider.state == PlayerState.riding && rider.steed.Live?.GetCurrentSpeed() > feel.WindFromSpeed;
        streaks.Rate = flying ? feel.WindInFlight : fast ? feel.WindOnGround : 0;
    }
}
