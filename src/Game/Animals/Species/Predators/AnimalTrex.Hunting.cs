/*
 * Steers a hunt that goes from pursuit to a lunge. HurlstormBehaviour gets its direction from
 * hurlstormAI and derives speed and heading from it. In pursuit, Pursue counts the time and
 * decides when to lunge; once trexState is running, lungeTime picks a factor for the speed from
 * the curve instead. TryToEatPlayer is tried in both states, and a bite also ends the pursuit.
 */
namespace Trovano;

public partial class AnimalTrex
{
    /// <summary>How many metres behind the rider it lunges: usually, and if he rides an animal that cannot be eaten.</summary>
    const float LungesWithin = 7.5f, LungesAtRivalsWithin = 15;

    public override Vector3 GetInitialHurlstormVector()
    {
        const float pace = 20, sway = 0.12f, widest = 18, learntEach = 3;
        if (trexState == TrexState.running)
        {
            var (aside, ahead) = MathF.SinCos(sway * MathF.Sin((float)Time.Now));
            return new(pace * aside, pace * ahead, 0);
        }
        // Each point of the upgrade narrows the cone by 3 degrees: with 2 points it may aim from
        // 78 to 102 degrees, and from 6 on only straight ahead.
        float off = MathF.Max(widest - learntEach * Learned(UpgradeKeys.special), 0);
        var way = Rider.Position - Position;
        // A rider behind it counts as level with it, so it doesn't turn back.
        float towards = Math.Clamp(MathF.Atan2(MathF.Max(way.Z, 0), way.X) * Angles.ToDegrees, 90 - off, 90 + off) * Angles.ToRadians;
        return new(pace * MathF.Cos(towards), pace * MathF.Sin(towards), 0);
    }

    protected override void HurlstormBehaviour()
    {
        // The count grows by one a call, so a new direction comes on every fourth call. The start
        // of a lunge sets the count back.
        const int oftenEnough = 3;
        if (state == AnimalState.idle || hurlstormAI is null) return;
        if (framesSinceLastAI > oftenEnough)
        {
            currentTargetVelocityFromAI = hurlstormAI.CalculateTargetVector();
            framesSinceLastAI = 0;
        }
        var wish = currentTargetVelocityFromAI;
        speed = wish.Length() * hurlstormingSpeedModifier * randomSpeedModifier;
        if (trexState == TrexState.running)
        {
            lungeTime = MathF.Min(lungeTime + Time.Step, lungeTimeTotal);
            speed *= lungeSpeedMultiplierCurve.At(lungeTime / lungeTimeTotal);
        }
        else Pursue();
        TryToEatPlayer();
        currentAngle = Angles.Toward(currentAngle, HeadingOf(wish), Time.Step * speed * 2 * (wish.Z + 1));
        SetYaw(currentAngle);
        speed *= Rider.speedScale;
        framesSinceLastAI++;
    }

    void Pursue()
    {
        float behind = Rider.Position.Z - Position.Z;
        // With 2 points the limit is 8.9 metres. A negative distance, when the rider is behind,
        // also counts as near.
        bool isNear = behind < LungesWithin + 0.7f * Learned(UpgradeKeys.special);
        bool meetsRival = behind < LungesAtRivalsWithin && Rider is { state: PlayerState.riding, steed.edible: false };
        if (isNear || meetsRival || pursuitTime > pursuitTimeTotal)
        {
            Bark(100);
            (trexState, framesSinceLastAI) = (TrexState.running, 0);
        }
        pursuitTime += Time.Step;
        barkTimer -= Time.Step;
        if (barkTimer >= 0) return;
        Bark(100);
        barkTimer = 1 + World.Dice.Value;
    }

    void TryToEatPlayer()
    {
        const float reach = 6, beside = 2, under = 3;
        if (Rider.state != PlayerState.riding || Rider.IsSettling || Rider.steed is not { } mount || IsKin(mount)) return;
        var way = mount.Position - Position;
        // The steed must be more than 3 metres ahead, so one that is almost passed can't be bitten
        // any more.
        if (way.Z <= under || way.Length() >= reach || MathF.Abs(way.X) >= beside) return;
        trexState = TrexState.running;
        Snap();
        Run(AttackSuccessSequence(mount));
    }
}
