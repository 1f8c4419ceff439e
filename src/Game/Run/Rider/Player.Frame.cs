using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

public sealed partial class Player
{
    const float SafeStep = 15;

    /// <summary>
    /// How a rider who has fallen off the world sinks, in metres a second squared, and drifts ahead, in metres a second. Recorded rivals
    /// fall in the same way.
    /// </summary>
    internal const float CrashGravity = -30, CrashDrift = 8;

    /// <summary>Seconds after sitting down on an animal in which nothing can end the ride.</summary>
    public float startImmunityTimer, startImmunityTimerMax = 0.3f;

    public override void OnUpdate()
    {
        if (GM.Instance.gameState != GameState.Game)
        {
            timeScale?.ModifyScale(1);
            return;
        }
        if (state != PlayerState.waitingForStart)
        {
            KeepSafePosition();
            startImmunityTimer -= Time.Step;
            UpdateSpeedScale();
            UpdateJumpReadiness();
            ReadInput();
            Move();
        }
        Count();
    }

    /// <summary>Remembers where the steed was at least 15 metres ago. That place was still safe if the ride ends now.</summary>
    void KeepSafePosition()
    {
        if (state is not (PlayerState.riding or PlayerState.flying)) return;
        var at = steed.Live?.Position ?? Vector3.Zero;
        if (at.Z - lastSafePosition.Z >= SafeStep) (safePosition, lastSafePosition) = (lastSafePosition, at);
    }

    void UpdateJumpReadiness()
    {
        canJumpTimer -= Time.Step;
        var lesson = TutorialController.Instance;
        bool ready = CanJump && !lesson.stopAnimal && lesson.activeState != eTutorialState.CharacterSelect;
        SetAnimBool("isReadyToJump", ready);
        if (ready) rope.Live?.ResetRope();
    }

    void Move()
    {
        if (state == PlayerState.crashed)
        {
            FallOffTheWorld();
            return;
        }
        OxygenManager.Instance.UpdateOxygen();
        if (state == PlayerState.riding) RideOn();
        else if (state == PlayerState.flying || state == PlayerState.landing && willBeLanding) Fly();
    }

    void RideOn()
    {
        var lesson = TutorialController.Instance;
        if (lesson.activeState == eTutorialState.CharacterSelect)
        {
            SetAnimBool("isRunning", false);
            speed = 0;
        }
        else if (lesson.activeState == eTutorialState.Active)
        {
            if (lesson.TutorialStage == STEP_PERSON_RUN) RunUp(lesson);
            else SetAnimBool("isRunning", true);
            // Before the player has learned to steer, the animal keeps to the middle by itself.
            if (lesson.TutorialStage < STEP_DRAG_CONTROLS) steed.Live?.ForceCenter();
        }
        else
        {
            speed += maxSpeed * Time.Step;
            SetAnimBool("isRunning", true);
        }
        speed = MathF.Min(speed, maxSpeed);
    }

    /// <summary>In the first ride of all, the rider only runs while the player holds on, so that he learns to.</summary>
    void RunUp(TutorialController lesson)
    {
        const float losesFaster = 4;
        if (Input.TouchCount > 0 || Input.KeyHeld(Key.Up))
        {
            if (!lesson.playerStanding)
            {
                SetAnimTrigger("isIdle");
                lesson.playerStanding = true;
            }
            speed += maxSpeed * Time.Step;
            startTimer += Time.Step;
        }
        else
        {
            speed = MathF.Max(speed - losesFaster * maxSpeed * Time.Step, 0);
            startTimer = MathF.Max(startTimer - losesFaster * Time.Step, 0);
        }
        SetAnimBool("isRunning", speed >= 1);
        lesson.SetStartingCompletion(startTimer / startTimerMax);
    }

    void FallOffTheWorld()
    {
        const float deepest = -30;
        if (Position.Y <= deepest || FloorAt((hipsTransform.Live ?? Object).Position) is not null) return;
        yVelocity += CrashGravity * Time.Step;
        Translate(new Vector3(0, yVelocity, CrashDrift) * Time.Step);
    }

    /// <summary>Moves the rider along his own axes.</summary>
    void Translate(Vector3 by) => Position += Vector3.Transform(by, Object.Rotation);
}
