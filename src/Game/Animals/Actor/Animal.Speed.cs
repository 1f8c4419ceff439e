namespace Trovano;

public partial class Animal
{
    /// <summary>Share of the rider's speed at which it runs below him, and what it gains when it is angry.</summary>
    public float runSpeedModifier = 1, angryRunSpeedModifier = 0.15f;

    /// <summary>Share of the herd's wish at which it runs free, and how much two of a kind may differ in it.</summary>
    public float hurlstormingSpeedModifier = 0.8f, hurlstormingSpeedRandomRangeDeviation = 0.15f;
    public float randomSpeedModifier = 1;

    /// <summary>Steps of its animation for each metre, so that no foot slides; the second one is added in anger.</summary>
    public float animSpeedModifier = 0.1f, animSpeedModifierAngryModifier, hurlstormAnimSpeedModifier = 0.1f;

    /// <summary>Added to the rider's speed for a moment after he has landed.</summary>
    public float landingBoost;

    public float AnimSpeedModifier => angerStage == 3 ? animSpeedModifier + animSpeedModifierAngryModifier : animSpeedModifier;
    public float runSpeedUpgraded => runSpeedModifier + LearnedByVip(UpgradeKeys.runSpeedModifier);

    protected virtual float GetRunSpeedBeforeModifiers() => RiddenSpeed(angerStage > 2 ? angryRunSpeedModifier : 0);

    /// <summary>Who is held back for a moment stands, and never runs backwards.</summary>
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
