namespace Trovano;

/// <summary>With its sail up it is faster than all others. The rider can only land on it while the sail is down.</summary>
public sealed class AnimalDimetrodon : AnimalThrower
{
    public enum SailState { fast, slow }

    public SailState sailState;

    /// <summary>Seconds until the sail goes up or down.</summary>
    public float hurlstormingSpeedTimer;

    /// <summary>How far the sail is up, from 0 to 1, and by how much that changes in a second.</summary>
    public float sailAmount, sailChangeRate = 2;

    public float hurlstormingSpeedFastMin = 1.5f, hurlstormingSpeedFastMax = 2.5f, hurlstormingSpeedSlowMin = 2, hurlstormingSpeedSlowMax = 3;
    public float hurlstormingSpeedModifierSlowRate = 1, hurlstormingSpeedModifierFastRate = 1.6f;

    /// <summary>Off while the sail is up. The rider cannot land on the animal then.</summary>
    public GameObject? landingCollider;

    public override bool LetsRidersOn => landingCollider is not { On: false };

    public void SetSail(bool fast)
    {
        if (GM.Instance.gameState == GameState.Zoo) return;
        sailState = fast ? SailState.fast : SailState.slow;
        hurlstormingSpeedTimer = fast
            ? World.Dice.Range(hurlstormingSpeedFastMin, hurlstormingSpeedFastMax)
            : World.Dice.Range(hurlstormingSpeedSlowMin, hurlstormingSpeedSlowMax) + Learned(UpgradeKeys.special);
        landingCollider?.On = !fast;
        ResetAnimTrigger("forceRidden");
        SetAnimTrigger("forceRidden");
    }

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        SetSail(false);
    }

    protected override void SetupRide() { }

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        SetSail(false);
        if (!startingAnimal) DropCoins(Learned(UpgradeKeys.specialCoins), Position + new Vector3(0, 3, 3));
    }

    protected override void GetAngry()
    {
        base.GetAngry();
        SetSail(true);
    }

    public override void JumpOverride(float angle)
    {
        base.JumpOverride(angle);
        SetSail(true);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (state == AnimalState.running && !beingLandedOn)
        {
            hurlstormingSpeedTimer -= Time.Step;
            if (hurlstormingSpeedTimer < 0) SetSail(sailState == SailState.slow);
        }
        sailAmount = Math.Clamp(sailAmount + (sailState == SailState.fast ? sailChangeRate : -sailChangeRate) * Time.Step, 0, 1);
        hurlstormingSpeedModifier = Helper2D.Map(sailAmount, 0, 1, hurlstormingSpeedModifierSlowRate, hurlstormingSpeedModifierFastRate);
        TakeStance(sailAmount);
        SetAnimFloat("sailAmount", sailAmount);
    }
}
