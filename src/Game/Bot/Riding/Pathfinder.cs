namespace Trovano;

/// <summary>Tries some dozen ways ahead, each with one swerve and another one after it, and chooses the best.</summary>
sealed class Pathfinder(Outlook outlook)
{
    const float Step = 0.07f, Horizon = 1.5f, SecondSwerveAt = 0.55f;

    /// <summary>How steep a way may be: the speed to the side as a part of the whole. Above 0.57 touching a wall would be a crash.</summary>
    const float Steepest = 0.52f;

    const float Eagerness = 7;

    // How much the bot avoids or wants something. All of these are added up.
    const float Crash = 400, CloseShave = 9, Swerve = 0.12f, ChangeOfMind = 0.1f, Wall = 0.25f, Prize = 6, InReach = 40, Approach = 0.8f;

    /// <summary>The distance in metres that the bot likes to keep. It is larger for animals, which can change their direction.</summary>
    const float Clearance = 1, ClearanceASecond = 1.6f, WallClearance = 5;

    static readonly float[] swerves = [0, -0.8f, 0.8f, -1.8f, 1.8f, -3, 3, -4.5f, 4.5f, -6.5f, 6.5f, -9, 9, -13, 13];
    static readonly float[] secondSwerves = [0, -3.5f, 3.5f, -8, 8];

    Vector2 start, half;
    float speed, sideways, stiffFor, leansBy;

    /// <summary>The position across the track to which the bot is steering.</summary>
    public float Lane { get; private set; }

    /// <summary>Seconds until the best way ends in a crash; infinite if it does not.</summary>
    public float SecondsLeft { get; private set; }

    /// <summary>The speed to the side that leads to this lane, in metres per second.</summary>
    public static float Towards(float lane, float from, float speed) => Math.Clamp((lane - from) * Eagerness, -Steepest * speed, Steepest * speed);

    /// <param name="next">The animal that the bot wants to follow, to jump for it.</param>
    public void Find(Animal steed, Seen? next)
    {
        var breast = steed.frontCollider!.Bounds;
        (start, half) = (Seen.FromAbove(breast.Centre), Seen.FromAbove(steed.frontCollider.Size) / 2);
        (speed, sideways) = (MathF.Max(steed.speed, Player.Instance.minSpeed), steed.xVelocity);
        // A leaping animal turns only while it touches the ground.
        bool leaps = steed.angerStage > 2 && steed.buckWhenAngry || steed is AnimalJumper or AnimalBuckingSmasher;
        stiffFor = steed.angerStage == 2 ? steed.angerTimer : leaps ? steed.angryBuckTimer : 0;
        // Animals on the ground may lean on a wall without a crash.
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
            // The way continues behind the animal, because the jump may turn out to be bad.
            if (next is { } goal && Leap.IsInReach(goal, at, time)) (cost, next) = (cost - InReach * (1.5f - time / Horizon), null);
        }
        if (next is { } far) cost += Approach * MathF.Abs(far.Middle.X - firstLane);
        return (cost, float.PositiveInfinity);
    }

    /// <summary>The free room to the side of the nearest danger. Small distances add to the cost.</summary>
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
