namespace Trovano;

public partial class Animal
{
    /// <summary>How fast the animal runs with a rider, as a share of his speed; and how much is added when it is angry.</summary>
    public float runSpeedModifier = 1, angryRunSpeedModifier = 0.15f;

    /// <summary>How fast it runs in the herd, as a share of what its AI wants; and by how much two animals of a kind may differ.</summary>
    public float hurlstormingSpeedModifier = 0.8f, hurlstormingSpeedRandomRangeDeviation = 0.15f;
    public float randomSpeedModifier = 1;

    /// <summary>
    /// How much of the running animation is played per metre, so that the feet don't slide: with a rider, what is added in anger, and in
    /// the herd.
    /// </summary>
    public float animSpeedModifier = 0.1f, animSpeedModifierAngryModifier, hurlstormAnimSpeedModifier = 0.1f;

    /// <summary>Added to the rider's speed for a moment after a landing.</summary>
    public float landingBoost;

    public float AnimSpeedModifier => angerStage == 3 ? animSpeedModifier + animSpeedModifierAngryModifier : animSpeedModifier;
    public float runSpeedUpgraded => runSpeedModifier + LearnedByVip(UpgradeKeys.runSpeedModifier);

    protected virtual float GetRunSpeedBeforeModifiers() => RiddenSpeed(angerStage > 2 ? angryRunSpeedModifier : 0);

    /// <summary>The speed with a rider. It is never below 0, even if something holds the animal back.</summary>
    protected float RiddenSpeed(float bonus) =>
        MathF.Max(Player.Instance.speed + landingBoost, 0) * (runSpeedUpgraded + bonus) * Player.Instance.speedScale;

    protected virtual void SetAnimationSpeedScale(float speed)
    {
        if (state == AnimalState.running) SetAnimFloat("runAnimScale", hurlstormAnimSpeedModifier * speed);
        if (state != AnimalState.ridden) return;
        float scale = AnimSpeedModifier * speed;
        if (isInIce && iceAnimationScaling)
            scale *= Helper2D.Map(MathF.Min(MathF.Abs(iceSlideAngle - currentAngle), 90), 0, 90, 0.5f, 2);
        SetAnimFloat("runAnimScale", scale);
    }
}
