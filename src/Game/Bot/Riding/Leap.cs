namespace Trovano;

/// <summary>A flight as the bot foresees it: whom the lasso will reach, and whether that is a good place to come down.</summary>
readonly struct Leap(Outlook outlook, Vector3 from, float degrees, float forward, float upward, float opensAfter, float windUp)
{
    const float Step = 0.04f, RiderHalfWidth = 0.7f;

    /// <summary>How much of the lasso's reach it counts on, and how far a flight gains on a running herd.</summary>
    const float Trusted = 0.75f, Gains = 9;

    /// <summary>Of that reach, however much it doubts: with a worn lasso it would never jump at all.</summary>
    const float LeastTrusted = 0.4f;

    public static Leap From(Outlook outlook, Player rider, Animal steed)
    {
        const float usualHeight = 10, ropeUnwinds = 0.26f;
        float forward = (rider.maxSpeed + rider.jumpLeapAcceleration) * steed.playerJumpSpeedMultiplier * MathF.Max(steed.runSpeedModifier, 1);
        // Some stop to throw their rider, and the herd runs on meanwhile.
        float windUp = steed.hasJumpOverride ? steed.goingWildLength : 0;
        return new(outlook, rider.Position, steed.currentAngle, forward, usualHeight * steed.playerJumpHeightMultiplier, ropeUnwinds, windUp);
    }

    public static Leap UnderWay(Outlook outlook, Player rider) => new(outlook, rider.Position, rider.Object.Euler.Y, rider.jumpSpeed, rider.yVelocity, 0, 0);

    static float Reach => RunFeel.Tuned.Lasso.Reach * Player.Instance.landingRange!.Object.LocalScale.X * Trusted;

    /// <summary>Roughly: a rider who is there then could let go for it.</summary>
    public static bool IsInReach(in Seen animal, Vector2 rider, float time)
    {
        var way = animal.After(time) - rider;
        return way.Y is > Gains / 2 and < Gains && MathF.Abs(way.X) < Reach;
    }

    /// <summary>Until the ground, a wall or a rock ends it.</summary>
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

    /// <summary>Whether it leads over the middle of something, and not just past it.</summary>
    public bool ClearsAnObstacle()
    {
        float last = Seconds();
        foreach (var obstacle in outlook.Obstacles)
            for (float time = 0; time < last; time += Step)
                if (HeightAt(time) > obstacle.Top && obstacle.DistanceTo(At(time), 0) == 0) return true;
        return false;
    }

    /// <summary>Whether it comes within reach of somebody who has a free way; of this one only, if one is named.</summary>
    /// <param name="doubt">Metres that an animal may stray from its way in a second.</param>
    public bool EndsWell(float doubt = 0, Animal? on = null)
    {
        const float spare = 0.12f;
        float last = Seconds() - spare, reach = Reach;
        var ring = Seen.Heading(degrees) * RunFeel.Tuned.Lasso.Ahead;
        foreach (var animal in outlook.Herd)
        {
            if (on is not null && animal.Animal != on) continue;
            for (float time = opensAfter; time < last; time += Step)
                if (animal.DistanceTo(At(time) + ring, windUp + time) < MathF.Max(reach - doubt * time, reach * LeastTrusted) && HasFreeWay(outlook, animal, windUp + time)) return true;
        }
        return false;
    }

    /// <summary>A new steed sets off at full speed, and needs a moment until it has been steered round anything.</summary>
    public static bool HasFreeWay(Outlook outlook, in Seen animal, float time)
    {
        const float landingTakes = 0.17f, reaction = 0.36f, boosted = 32, spare = 0.3f;
        float needed = reaction * boosted * Player.Instance.speedScale;
        var middle = animal.After(time + landingTakes) + new Vector2(0, needed / 2);
        foreach (var obstacle in outlook.Obstacles)
            if (obstacle.GapTo(middle, 0) is var gap && gap.X < animal.HalfSize.X + spare && gap.Y < needed / 2) return false;
        foreach (var other in outlook.Herd)
            if (other.Animal != animal.Animal && other.GapTo(middle, time + landingTakes + reaction / 2) is var gap && gap.X < animal.HalfSize.X && gap.Y < needed / 4) return false;
        return true;
    }

    float HeightAt(float time) => from.Y + upward * time + Player.Gravity * time * time / 2;
    Vector2 At(float time) => Seen.FromAbove(from) + Seen.Heading(degrees) * forward * time;
}
