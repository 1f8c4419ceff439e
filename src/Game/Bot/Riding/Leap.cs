namespace Trovano;

/// <summary>A jump as the bot predicts it: which animals the lasso will reach, and whether they are safe to land on.</summary>
readonly struct Leap(Outlook outlook, Vector3 from, float degrees, float forward, float upward, float opensAfter, float windUp)
{
    const float Step = 0.04f, RiderHalfWidth = 0.7f;

    /// <summary>How much of the lasso's reach the bot relies on, and how many metres a jump gains on a running herd.</summary>
    const float Trusted = 0.75f, Gains = 9;

    /// <summary>
    /// The least part of the reach that it relies on when it is in doubt. With less, it would never jump once its lasso has become shorter.
    /// </summary>
    const float LeastTrusted = 0.4f;

    public static Leap From(Outlook outlook, Player rider, Animal steed)
    {
        const float usualHeight = 10, ropeUnwinds = 0.26f;
        float forward = (rider.maxSpeed + rider.jumpLeapAcceleration) * steed.playerJumpSpeedMultiplier * MathF.Max(steed.runSpeedModifier, 1);
        // Some animals stop before they throw their rider, while the herd runs on.
        float windUp = steed.hasJumpOverride ? steed.goingWildLength : 0;
        return new(outlook, rider.Position, steed.currentAngle, forward, usualHeight * steed.playerJumpHeightMultiplier, ropeUnwinds, windUp);
    }

    public static Leap UnderWay(Outlook outlook, Player rider) => new(outlook, rider.Position, rider.Object.Euler.Y, rider.jumpSpeed, rider.yVelocity, 0, 0);

    static float Reach => RunFeel.Tuned.Lasso.Reach * Player.Instance.landingRange!.Object.LocalScale.X * Trusted;

    /// <summary>A rough estimate: whether a rider at this place could jump for the animal.</summary>
    public static bool IsInReach(in Seen animal, Vector2 rider, float time)
    {
        var way = animal.After(time) - rider;
        return way.Y is > Gains / 2 and < Gains && MathF.Abs(way.X) < Reach;
    }

    /// <summary>How long the jump lasts until the ground, a wall or a rock ends it.</summary>
    public float Seconds()
    {
        for (float time = 0; ; time += Step)
        {
            var at = At(time);
            float height = HeightAt(time);
            if (height < 0 || outlook.RoomToTheWall(at) < RiderHalfWidth) return time;
            foreach (var obstacle in outlook.Obstacles)
                if (height < obstacle.Top && obstacle.DistanceTo(at, 0) < RiderHalfWidth) return time;
        }
    }

    /// <summary>Whether it leads over the middle of an obstacle, and not just past it.</summary>
    public bool ClearsAnObstacle()
    {
        float last = Seconds();
        foreach (var obstacle in outlook.Obstacles)
            for (float time = 0; time < last; time += Step)
                if (HeightAt(time) > obstacle.Top && obstacle.DistanceTo(At(time), 0) == 0) return true;
        return false;
    }

    /// <summary>Whether the jump comes within reach of an animal with a free way ahead. If an animal is given only that one counts.</summary>
    /// <param name="doubt">How many metres an animal may leave its predicted way in a second.</param>
    public bool EndsWell(float doubt = 0, Animal? on = null)
    {
        const float spare = 0.12f;
        float last = Seconds() - spare, reach = Reach;
        var ring = Seen.Heading(degrees) * RunFeel.Tuned.Lasso.Ahead;
        foreach (var animal in outlook.Herd)
        {
            if (on is not null && animal.Animal != on) continue;
            for (float time = opensAfter; time < last; time += Step)
                if (animal.DistanceTo(At(time) + ring, windUp + time) < MathF.Max(reach - doubt * time, reach * LeastTrusted)
                    && HasFreeWay(outlook, animal, windUp + time)) return true;
        }
        return false;
    }

    /// <summary>Whether the way ahead of an animal is free. A new steed starts at full speed, and the bot needs a moment before it can steer.</summary>
    public static bool HasFreeWay(Outlook outlook, in Seen animal, float time)
    {
        const float landingTakes = 0.17f, reaction = 0.36f, boosted = 32, spare = 0.3f;
        float needed = reaction * boosted * Player.Instance.speedScale;
        var middle = animal.After(time + landingTakes) + new Vector2(0, needed / 2);
        foreach (var obstacle in outlook.Obstacles)
            if (obstacle.GapTo(middle, 0) is var gap && gap.X < animal.HalfSize.X + spare && gap.Y < needed / 2) return false;
        foreach (var other in outlook.Herd)
            if (other.Animal != animal.Animal && other.GapTo(middle, time + landingTakes + reaction / 2) is var gap
                && gap.X < animal.HalfSize.X && gap.Y < needed / 4)
                return false;
        return true;
    }

    float HeightAt(float time) => from.Y + upward * time + Player.Gravity * time * time / 2;
    Vector2 At(float time) => Seen.FromAbove(from) + Seen.Heading(degrees) * forward * time;
}
