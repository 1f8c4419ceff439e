/*
 * Looks ahead with up to three rays and answers a hit with a single leap. OnUpdate starts it by
 * setting singleJump and angryBuckTimer. TurnOrBuck then counts the timer down, takes height and
 * animation from it, and clears singleJump at the end. Angry bucks use the same timer, but begin
 * again when it runs out.
 */
namespace Trovano;

/// <summary>Leaps over obstacles and animals by itself. When it is angry it leaps all the time.</summary>
public sealed class AnimalJumper : Animal
{
    const float JumpCheckInterval = 0.01f;

    float jumpCheckTimer;
    bool singleJump;

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (state != AnimalState.ridden || angerStage > 2) return;
        jumpCheckTimer -= Time.Step;
        if (jumpCheckTimer >= 0) return;
        jumpCheckTimer = JumpCheckInterval;
        if (singleJump || !CheckForJump()) return;
        singleJump = true;
        BaseTurning();
        buckSize = angryBuckTimer = buckArray[0].maxBuckLength;
    }

    bool CheckForJump()
    {
        const float beside = 0.1f, ahead = 0.3f, sideSight = 3, sight = 5;
        // A body 1 metre wide puts the side rays 0.6 metres from its middle.
        float side = boxCollider!.Size.X / 2 + beside, front = frontCollider!.Size.Z + frontCollider.Object.LocalPosition.Z + ahead;
        return Sees(side, front, sideSight) || Sees(-side, front, sideSight) || Sees(0, front, sight);
    }

    bool Sees(float x, float z, float far) =>
        Physics.Ray(Position + Vector3.Transform(new(x, 1, z), Object.Rotation), Object.Forward, far, Layers.RaycastObstacle | Layers.Animal) is not null;

    protected override void TurnOrBuck()
    {
        if (!IsBucking && !singleJump)
        {
            BaseTurning();
            return;
        }
        angryBuckTimer -= Time.Step;
        buckSize = buckArray[0].maxBuckLength;
        if (angryBuckTimer <= 0)
        {
            // This method steers only between leaps, not during them.
            BaseTurning();
            if (singleJump)
            {
                singleJump = false;
                SetAnimTrigger("isReset");
                FaceTo(currentAngle);
                return;
            }
            angryBuckTimer = buckSize;
        }
        // Goes from 0 to 1 over a leap: with a length of 2 and 0.5 left it is 0.75.
        t = (buckSize - angryBuckTimer) / buckSize;
        SetBuckAnimTime(t);
        Player.Instance.SetPlayerBuckAnim(t);
        FaceTo(currentAngle);
        Position = Position with { Y = buckArc.At(t) * buckSize * buckArray[0].heightModifier };
    }
}
