namespace Trovano;

public partial class Animal
{
    /// <summary>The most of its own speed that can go to the side.</summary>
    const float MostSideways = 0.7f;

    /// <summary>In metres a second. A slower animal turns as if it ran this fast.</summary>
    protected virtual float SlowestTurn => 8;

    /// <summary>The direction it runs in: 0 degrees is ahead, more is to the right.</summary>
    public float currentAngle;

    public float xVelocity, inputThisFrame, clampedSpeed, centeringScale = 1;

    /// <summary>Degrees that it leans to the side for each degree of its direction.</summary>
    public float leanScale = 0.5f;

    /// <summary>Steers the animal, unless it is going wild or chewing.</summary>
    public virtual void Turn(float a)
    {
        if (angerStage != 2 && eatTimer <= 0) inputThisFrame = a;
    }

    public void ForceCenter() => xVelocity = inputThisFrame = 0;

    protected virtual void CalculateCurrentAngle()
    {
        if (speed > 0)
        {
            clampedSpeed = MathF.Max(speed, SlowestTurn);
            float s = CheatOptions.Current.speedInfluence;
            // A mouse moves faster than a thumb. Beyond 90 degrees the sine gets smaller again, and the animal would turn the wrong way.
            float push = (clampedSpeed * s + (1 - s) * 25) * Sin(MathF.Min(MathF.Abs(inputThisFrame), 90)) * Player.Instance.steeringSensitivity;
            xVelocity += inputThisFrame < 0 ? -push : push;
            xVelocity = Math.Clamp(xVelocity, -MostSideways * speed, MostSideways * speed);
            inputThisFrame = 0;
            currentAngle = MathF.Asin(Math.Clamp(xVelocity / clampedSpeed, -1, 1)) * Angles.ToDegrees;
        }
        CenterXVelocity();
    }

    protected virtual void CenterXVelocity()
    {
        var cheats = CheatOptions.Current;
        float exponent = cheats.centeringExponent;
        float back = MathF.Pow(MathF.Abs(xVelocity), exponent) * exponent * cheats.centeringSpeed * centeringScale * Time.Step;
        xVelocity = MathF.Abs(xVelocity) <= back ? 0 : xVelocity - MathF.Sign(xVelocity) * back;
    }

    protected virtual void MoveAnimal(float speed)
    {
        if (currentAngle > 180) currentAngle -= 360;
        if (state != AnimalState.falling && model is { } body) body.LocalEuler = body.LocalEuler with { Z = leanScale * -currentAngle };
        Position += Object.Forward * (speed * Time.Step);
    }

    /// <summary>Keeps a flying animal at its height, unless it falls, has left the run or waits for the start.</summary>
    protected void FlyAt(float height)
    {
        if (!RiderWaits && state is not (AnimalState.falling or AnimalState.waitingForRecycle)) Position = Position with { Y = height };
    }

    /// <summary>Sets the direction when something other than the player has turned the animal.</summary>
    protected void HeadFor(float angle)
    {
        currentAngle = iceSlideAngle = angle;
        xVelocity = speed * Sin(angle);
    }

    protected static float Sin(float degrees) => MathF.Sin(degrees * Angles.ToRadians);

    protected void SetYaw(float degrees) => Object.LocalEuler = Object.LocalEuler with { Y = degrees };

    /// <summary>Turns the animal part of the way towards its direction. The share counts for a sixtieth of a second.</summary>
    protected void TurnSlowly(float share)
    {
        float yaw = Object.LocalEuler.Y;
        SetYaw(yaw + Angles.Difference(yaw, currentAngle) * Math.Clamp(share * Time.Step * 60, 0, 1));
    }

    /// <summary>Turns only the body. The animal still moves in its own direction.</summary>
    protected void FaceTo(float degrees)
    {
        if (model is { } body) body.Euler = body.Euler with { Y = degrees };
    }
}
