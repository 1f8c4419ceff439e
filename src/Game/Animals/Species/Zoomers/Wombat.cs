/*
 * Switches the wombat between idle and underground, and nearly every override here asks IsBelow
 * which of the two holds. GetAngry takes it below, where steering is weaker and canJumpTimer holds
 * the rider on. A collision there smashes what can be smashed and ends in WombatCrash, while above
 * the ground the base class deals with it.
 */
namespace Trovano;

/// <summary>
/// Digs itself in when it is angry and takes its rider along, below fire, water and ice. He can only get off when it runs into something
/// and bursts out of the ground.
/// </summary>
public sealed partial class Wombat : AnimalZoomer
{
    public enum WombatState { idle, underground }

    const float NobodyGetsOff = 1000;

    public WombatState wombatState;

    /// <summary>How well it can be steered below the ground, before the upgrade.</summary>
    public float undergroundTurningMultiplier = 0.5f;

    public EffectsEvent? landingShockwave;
    public float shockwaveRadius = 5;
    public Layers shockwaveMask = Layers.Animal;
    public DigPfx? digPfx;

    bool IsBelow => wombatState == WombatState.underground;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        // Read before base.Init, so that digPfx learns the state from before the animal was set up
        // anew.
        bool wasRidden = state == AnimalState.ridden;
        base.Init(startPos, rotation, startAnimal);
        coinsFromGoingMaxSpeed = true;
        digPfx.Live?.DisablePfx(wasRidden);
    }

    public override void OnUpdate()
    {
        // Set anew in each frame, so the hold lasts however long the anger does and whatever else
        // lowers the timer.
        if (IsBelow && state == AnimalState.ridden) Player.Instance.canJumpTimer = NobodyGetsOff;
        base.OnUpdate();
    }

    public override bool ShouldShowShadow() => IsBelow || base.ShouldShowShadow();
    protected override float GetFallOffset() => IsBelow ? -0.5f : base.GetFallOffset();

    protected override void TurnOrBuck()
    {
        float learnt = LearnedByVip(UpgradeKeys.special);
        // The learnt value replaces undergroundTurningMultiplier and isn't multiplied with it. At
        // an angle of 20 degrees the yaw is 10 with the default 0.5, and 16 with a learnt 0.8.
        if (IsBucking) BuckFunction();
        else SetYaw(currentAngle * (!IsBelow ? 1 : learnt > 0 ? learnt : undergroundTurningMultiplier));
    }

    protected override void GetAngry()
    {
        wombatState = WombatState.underground;
        Player.Instance.canJumpTimer = NobodyGetsOff;
        if (CarriesRider && Player.Instance.onFire) Player.Instance.StopFire(supressEffects: true);
        digPfx.Live?.EnablePfx();
        base.GetAngry();
    }

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (!IsBelow)
        {
            base.AnimalCrash(otherAnimal);
            return;
        }
        SmashAnimal(otherAnimal, wasSmashedByPlayer: true);
        WombatCrash(isCaptureCrash: false);
    }

    public override void ObstacleCrashVerified(Obstacle obstacle)
    {
        if (!IsBelow)
        {
            base.ObstacleCrashVerified(obstacle);
            return;
        }
        // Level edges, center edges and indestructible obstacles stay whole, but they too drive
        // the wombat out of the ground.
        if (obstacle is { indestructable: false, isLevelEdge: false, isCenterEdge: false }) SmashObstacle(obstacle);
        WombatCrash(isCaptureCrash: false);
    }

    public override void StartFall(bool isLeftSide, bool fromCollision, bool isFrontEdge)
    {
        // Without this the state would stay underground during the fall, and with it the lowered
        // fall offset.
        if (IsBelow) ComeUp();
        base.StartFall(isLeftSide, fromCollision, isFrontEdge);
    }
}
