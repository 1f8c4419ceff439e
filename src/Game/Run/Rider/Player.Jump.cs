using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

public sealed partial class Player
{
    const float SuperHeight = 1.6f, SuperSpeed = 1.2f, RangeOpensAfter = 0.2f;

    public float jumpLeapAcceleration = 4;
    public int jumpCount, lassooNotEffectingJumpCount, bounceCount;

    /// <summary>Where the last jump began and in which direction it went. Some species run to where it will end.</summary>
    public Vector3 jumpPoint, lastJumpPosition;
    public float jumpAngle;

    /// <summary>Jumps off the steed. The angle is in degrees to the right of straight ahead.</summary>
    public Steps Jump(float angle, bool crashed, bool ignoreJumpOverride, bool isSuperJump)
    {
        if (steed is not { } left) yield break;
        while (wombatCapturing) yield return NextFrame;
        // Meanwhile the player may have gone home from the photo, and the next ride has another steed.
        if (steed != left) yield break;
        if (IsHeldBack(left))
        {
            AudioGlobal.EmitSpecialStop(left);
            yield break;
        }
        if (left.hasJumpOverride && !ignoreJumpOverride)
        {
            left.JumpOverride(angle);
            AudioGlobal.EmitSpecialStop(left);
            yield break;
        }
        AudioGlobal.PlayerJump();
        SetAnimTrigger("isJumping");
        float height = UpgradeManager.Global(UpgradeKeys.jumpHeight, 10) * UpgradeManager.Companion(UpgradeKeys.babyJumpHeightMultiplier);
        yVelocity = height * (left.playerJumpHeightMultiplier + OfSteedWithVip(UpgradeKeys.jumpHigherAndFasterModifier, 0));
        jumpSpeed = GetJumpSpeed();
        Object.Euler = new(0, angle, 0);
        angle = left.JumpAngleOverride(angle);
        state = PlayerState.flying;
        (jumpPoint, jumpAngle) = (Position, angle);
        if (isSuperJump)
        {
            yVelocity *= SuperHeight;
            jumpSpeed *= SuperSpeed;
        }
        leftFirstAnimal = true;
        left.LeaveAnimal(crashed, true);
        lastAnimalRidden = left;
        lastJumpPosition = Position;

        // The lasso opens a little late, so that the rider cannot land on the animal that he has just left.
        yield return Seconds(RangeOpensAfter);
        if (state == PlayerState.flying && landingRange is { } range) range.Object.On = true;
        AudioGlobal.EmitSpecialStop(left);
    }

    static bool IsHeldBack(Animal steed)
    {
        var lesson = TutorialController.Instance;
        return lesson.activeState == eTutorialState.CharacterSelect
            || lesson.TutorialStage == STEP_PERSON_RUN && (lesson.activeState == eTutorialState.Active || steed.state == AnimalState.falling);
    }

    public float GetJumpSpeed()
    {
        const float wetShare = 0.75f;
        if (steed is not { } from) return maxSpeed + jumpLeapAcceleration;
        float leap = (maxSpeed + jumpLeapAcceleration) * UpgradeManager.Companion(UpgradeKeys.babyJumpSpeedMultiplier)
            * (from.playerJumpSpeedMultiplier + OfSteedWithVip(UpgradeKeys.jumpHigherAndFasterModifier, 0));
        leap *= MathF.Max(from.runSpeedUpgraded, 1);
        return leap * (1 + from.wetness * from.waterSpeedMultiplier * wetShare
            * OfSteedWithVip(UpgradeKeys.waterSpeedMultiplier, 1) * OfSteed(UpgradeKeys.kelpSpeedMultiplier, 1));
    }

    /// <summary>Jumps up again after touching the ground. The player gets this with an upgrade.</summary>
    Steps Bounce()
    {
        bounceCount++;
        yVelocity = UpgradeManager.Global(UpgradeKeys.jumpHeight, 10);
        jumpSpeed = speed + jumpLeapAcceleration;
        yield return Seconds(RangeOpensAfter);
    }
}
