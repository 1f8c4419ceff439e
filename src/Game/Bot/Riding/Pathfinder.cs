namespace Trovano;

/// <summary>Rides some dozen ways through in its head, each a swerve and a second one after it, and takes the best.</summary>
sealed class Pathfinder(Outlook outlook)
{
    const float Step = 0.07f, Horizon = 1.5f, SecondSwerveAt = 0.55f;

    /// <summary>A share of the steed's speed that goes to the side; beyond 0.57 a wall is a crash instead of a nudge.</summary>
    const float Steepest = 0.52f;

    const float Eagerness = 7;

    // What the bot fears and hopes for, in one measure.
    const float Crash = 400, CloseShave = 9, Swerve = 0.12f, ChangeOfMind = 0.1f, Wall = 0.25f, Prize = 6, InReach = 40, Approach = 0.8f;

    /// <summary>Metres that it likes to keep from things, and more from animals, who change their minds.</summary>
    const float Clearance = 1, ClearanceASecond = 1.6f, WallClearance = 5;

    static readonly float[] swerves = [0, -0.8f, 0.8f, -1.8f, 1.8f, -3, 3, -4.5f, 4.5f, -6.5f, 6.5f, -9, 9, -13, 13];
    static readonly float[] secondSwerves = [0, -3.5f, 3.5f, -8, 8];

    Vector2 start, half;
    float speed, sideways, stiffFor, leansBy;

    /// <summary>Where across the track it is heading.</summary>
    public float Lane { get; private set; }

    /// <summary>Until the best way ends in a crash; infinite if it does not.</summary>
    public float SecondsLeft { get; private set; }

    /// <summary>Metres a second to the side that lead into the lane.</summary>
    public static float Towards(float lane, float from, float speed) => Math.Clamp((lane - from) * Eagerness, -Steepest * speed, Steepest * speed);

    /// <param name="next">Whom it wants to come up behind, for a jump.</param>
    public void Find(Animal steed, Seen? next)
    {
        var breast = steed.frontCollider!.Bounds;
        (start, half) = (Seen.FromAbove(breast.Centre), Seen.FromAbove(steed.frontCollider.Size) / 2);
        (speed, sideways) = (MathF.Max(steed.speed, Player.Instance.minSpeed), steed.xVelocity);
        // A leaping steed turns only when it touches the ground.
        bool leaps = steed.angerStage > 2 && steed.buckWhenAngry || steed is AnimalJumper or AnimalBuckingSmasher;
        stiffFor = steed.angerStage == 2 ? steed.angerTimer : leaps ? steed.angryBuckTimer : 0;
        // Leaning on a wall is no crash yet, but only for those who keep their feet on the ground.
        leansBy = leaps || steed is AnimalFlyer ? -Clearance : half.X / 2;
        float least = float.MaxValue, before = Lane, here = steed.Position.X;
        foreach (float first in swerves)
            foreach (float second in secondSwerves)
            {
                float effort = Swerve * (MathF.Abs(first) + MathF.Abs(second)) + ChangeOfMind * MathF.Abs(here + first - before);
                var (cost, seconds) = Ride(start.X + first, start.X + first + second, next);
                if (cost + effort < least) (least, Lane, SecondsLeft) = (cost + effort, here + first, seconds);
            }
    }

    (float Cost, float Seconds) Ride(float firstLane, float secondLane, Seen? next)
    {
        var at = start;
        float cost = 0;
        for (float time = Step; time <= Horizon; time += Step)
        {
            float across = time <= stiffFor ? sideways : Towards(time < SecondSwerveAt ? firstLane : secondLane, at.X, speed);
            var stride = new Vector2(across, MathF.Sqrt(MathF.Max(speed * speed - across * across, 0))) * Step;
            at += stride;
            float room = RoomAt(at - stride / 2, time - Step / 2, half + Vector2.Abs(stride) / 2, ref cost);
            if (room < 0) return (cost + Crash * (1.2f - time / Horizon) - room, time);
            foreach (var prize in outlook.Prizes)
                if (prize.DistanceTo(at, time) < half.X) cost -= Prize;
            // The way goes on past the animal, since the jump may not look so good from there.
            if (next is { } goal && Leap.IsInReach(goal, at, time)) (cost, next) = (cost - InReach * (1.5f - time / Horizon), null);
        }
        if (next is { } far) cost += Approach * MathF.Abs(far.Middle.X - firstLane);
        return (cost, float.PositiveInfinity);
    }

    /// <summary>To the side of the nearest danger; close shaves add to the cost.</summary>
    float RoomAt(Vector2 at, float time, Vector2 body, ref float cost)
    {
        float room = outlook.RoomToTheWall(at) - half.X;
        cost += Wall * MathF.Max(0, WallClearance - room);
        room += leansBy;
        foreach (var danger in outlook.Dangers)
        {
            var gap = danger.GapTo(at, time) - body;
            if (gap.Y > 0) continue;
            float wanted = Clearance + (danger.Animal is null ? 0 : ClearanceASecond * MathF.Min(time, 1));
            cost += CloseShave * MathF.Max(0, 1 - gap.X / wanted);
            room = MathF.Min(room, gap.X);
        }
        return room;
    }
}
