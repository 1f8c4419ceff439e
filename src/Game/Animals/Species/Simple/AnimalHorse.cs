namespace Trovano;

/// <summary>Runs faster in its anger after an upgrade.</summary>
public sealed class AnimalHorse : Animal
{
    public float angryRunSpeedModifierUpgrade = 0.35f;

    protected override float GetRunSpeedBeforeModifiers() => angerStage > 2 && Learned(UpgradeKeys.special) > 0
        ? RiddenSpeed(angryRunSpeedModifierUpgrade)
        : base.GetRunSpeedBeforeModifiers();
}
