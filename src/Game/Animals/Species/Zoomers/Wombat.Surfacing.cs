/*
 * Brings the wombat back above the ground and keeps effect obstacles from it while it is below. A
 * capture and a crash both go through WombatCrash, which ends the digging, flattens the animals
 * ahead and sends the rider into a jump. A fall uses ComeUp alone, without shock wave or jump.
 */
using static Trovano.EffectObstacleBase;

namespace Trovano;

public sealed partial class Wombat
{
    // Below the ground fire, water and ice don't affect it.
    public override void HandleEffectObstacle(Fire fire, EVENT_TYPE eventType, bool changeYPos)
    {
        if (!IsBelow) base.HandleEffectObstacle(fire, eventType, changeYPos);
    }

    public override void HandleEffectObstacle(Water water, EVENT_TYPE eventType, bool changeYPos)
    {
        if (!IsBelow) base.HandleEffectObstacle(water, eventType, changeYPos);
    }

    public override void HandleEffectObstacle(Ice ice, EVENT_TYPE eventType, bool changeYPos)
    {
        if (!IsBelow) base.HandleEffectObstacle(ice, eventType, changeYPos);
    }

    /// <summary>When it is caught it also bursts out of the ground, and throws its rider into a jump.</summary>
    public override void Capture()
    {
        Player.Instance.wombatCapturing = true;
        WombatCrash(isCaptureCrash: true);
        base.Capture();
    }

    void ComeUp()
    {
        // Must change along with the timer below: while the state is underground, OnUpdate sets
        // canJumpTimer back to NobodyGetsOff in each frame of the ride.
        wombatState = WombatState.idle;
        SetAnimTrigger("isCrashed");
        digPfx.Live?.PausePfx();
        Player.Instance.canJumpTimer = 0;
    }

    void WombatCrash(bool isCaptureCrash)
    {
        // Goes first, so that IsBelow is already false for whatever the shock wave and the jump
        // set off.
        ComeUp();
        SmashWave();
        var rider = Player.Instance;
        rider.Position = Position + new Vector3(0, 0.5f, 3);
        rider.Run(rider.Jump(Object.Euler.Y, crashed: true, ignoreJumpOverride: false, isSuperJump: true));
        if (isCaptureCrash) rider.rope.Live?.ForceRopeToStandardPosition();
        else Puff(rider.effectMountedCrash, rider.Position);
    }

    void SmashWave()
    {
        ShowLanding(landingShockwave, ahead: 0);
        // The mask can only narrow this down: without Layers.Animal in shockwaveMask nothing is
        // flattened.
        FlattenAll(Ahead(shockwaveRadius), new(shockwaveRadius), Layers.Animal & shockwaveMask);
    }
}
