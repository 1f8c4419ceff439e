using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

/// <summary>
/// Rides with one finger. Every landing wears the lasso, so it stays on as long as the steed is calm; it lets go for an animal
/// that the zoo lacks, before the steed goes wild, and when there is no way through.
/// </summary>
sealed class RidingFinger
{
    const float Height = 0.3f, Rim = 0.03f, InchesForSpeed = 0.005f, StillToCome = 0.7f, UsualStep = 1 / 60f;
    const int FramesBetweenLooks = 3;

    /// <summary>Seconds before a steed warns at which it begins to look for the next, and before a crash at which it bails out.</summary>
    const float Foresight = 3.5f, TightSpot = 0.6f, LastMoment = 0.15f;

    /// <summary>Metres a second by which it distrusts an animal's way when it has time to wait for a surer jump, and when it has little.</summary>
    const float Doubt = 3.5f, DoubtInHaste = 2;

    readonly Outlook outlook;
    readonly Pathfinder pathfinder;
    readonly Clumsiness? clumsiness;
    readonly int framesBetweenLooks;
    float across = 0.5f, pushed;
    int frames;
    bool letsGo;

    /// <summary>Whom the last jump was for.</summary>
    Animal? goal;

    /// <summary>For those who want to look at one animal for longer.</summary>
    public bool StaysOn;

    /// <param name="clumsiness">None rides as well as it can.</param>
    public RidingFinger(Clumsiness? clumsiness = null)
    {
        this.clumsiness = clumsiness;
        pathfinder = new(outlook = new(clumsiness));
        framesBetweenLooks = FramesBetweenLooks + (clumsiness?.FramesLate ?? 0);
    }

    public void Move()
    {
        var rider = Player.Instance;
        if (rider is { state: PlayerState.riding, steed: { Alive: true } steed }) Ride(rider, steed);
        else
        {
            (across, pushed, frames, letsGo) = (0.5f, 0, 0, false);
            if (rider.state == PlayerState.waitingForStart) clumsiness?.Forget();
            Touch(rider.state != PlayerState.flying || WantsToLand(rider));
        }
    }

    void Touch(bool down) => Input.Feed(0, new(Screen.Width * across, Screen.Height * Height), down);

    void Ride(Player rider, Animal steed)
    {
        // A catch stops the time in the middle of a thought, and the ride only goes on under a finger.
        if (Time.Scale == 0) letsGo = false;
        else if (frames++ % framesBetweenLooks == 0 || Time.Step > 1.5f * UsualStep)
        {
            outlook.Look(steed.Position, steed);
            var next = StaysOn ? null : Next(steed);
            pathfinder.Find(steed, next);
            // A finger has to lie on the glass before it can be lifted.
            letsGo = !letsGo && !StaysOn && rider.canJumpTimer <= 0 && WantsToJump(rider, steed, next);
            goal = next?.Animal;
        }
        if (!letsGo && Input.TouchCount > 0) Steer(steed);
        Touch(!letsGo);
    }

    /// <summary>The steed answers a frame late; whoever forgets the last drag swings from side to side.</summary>
    void Steer(Animal steed)
    {
        const float wellAside = 5;
        float lane = Lesson == STEP_DRAG_CONTROLS ? wellAside : pathfinder.Lane;
        pushed = Pathfinder.Towards(lane, steed.Position.X, steed.speed) - steed.xVelocity - pushed * StillToCome;
        // The steed heeds how fast a drag is, so a long frame asks for a long one.
        float inches = pushed * InchesForSpeed * MathF.Max(1, Time.Step / UsualStep);
        across = Math.Clamp(across + inches * Screen.Dpi / Screen.Width, Rim, 1 - Rim);
    }

    /// <summary>What the first lesson asks for in big letters, while it lasts.</summary>
    static TutorialController.eTutorialStage? Lesson => TutorialController.Instance is { activeState: eTutorialState.Active } lesson ? lesson.TutorialStage : null;

    static bool IsTaming => AnimalCaptureController.Instance.currentState == CaptureState.capturing;

    /// <summary>Those who eat or throw their rider are left in good time, tamed or not.</summary>
    static bool MustLeave(Animal steed) => IsTaming
        ? steed.angerStage > 2 || steed.angerStage > 0 && !steed.buckWhenAngry
        : steed.angerStage > 0 || steed.angerTimer < Foresight;

    /// <summary>Whom to jump for, if it is time to leave or somebody is worth it.</summary>
    Seen? Next(Animal steed)
    {
        const float nearest = 4, aheadCounts = 0.25f, wantedOneCounts = 12, shortRideCounts = 8;
        bool leaves = MustLeave(steed) || !IsTaming && RideGoals.AskForJumps(steed);
        Seen? best = null;
        float least = float.MaxValue;
        foreach (var seen in outlook.Herd)
        {
            var way = seen.Middle - Seen.FromAbove(steed.Position);
            bool isWanted = !IsTaming && (LandingRange.IsAnimalCapturable(seen.Animal!) || RideGoals.AskFor(seen.Animal!, leaves ? null : steed));
            if (way.Y < nearest || !leaves && !isWanted || seen.Velocity.Y > steed.speed) continue;
            float effort = MathF.Abs(way.X) + aheadCounts * way.Y - (isWanted ? wantedOneCounts : seen.Animal is AnimalPredator ? -shortRideCounts : 0);
            if (effort < least) (best, least) = (seen, effort);
        }
        return best;
    }

    bool WantsToJump(Player rider, Animal steed, Seen? next)
    {
        if (Lesson is < STEP_CAPTURE_BUFF) return Lesson is STEP_PERSON_JUMP or STEP_JUMP_HORSE;
        var leap = Leap.From(outlook, rider, steed);
        if (steed is AnimalPredator { angerStage: 1, angerTimer: < LastMoment }) return true;
        // Many a crash that it foresees turns out a near miss, but a jump to nobody is the end for certain.
        if (pathfinder.SecondsLeft < LastMoment) return leap.EndsWell();
        if (pathfinder.SecondsLeft < TightSpot) return leap.EndsWell(DoubtInHaste);
        if (MustLeave(steed) && steed.angerStage > 0) return leap.EndsWell(steed.angerStage == 1 ? DoubtInHaste : 0);
        if (!IsTaming && RideGoals.AskForHurdles && leap.ClearsAnObstacle() && leap.EndsWell(DoubtInHaste)) return true;
        return next is { } seen && leap.EndsWell(Doubt, seen.Animal);
    }

    /// <summary>On a good one at once, unless a mission wants the jump to be longer or to end on another; on any before the flight is over.</summary>
    bool WantsToLand(Player rider)
    {
        if (rider.landingRange?.targetedAnimal is not { } target) return false;
        outlook.Look(rider.Position, null);
        var leap = Leap.UnderWay(outlook, rider);
        if (MissionJudge.JumpLength < RideGoals.JumpLength && leap.EndsWell() || target != goal && goal.Alive && leap.EndsWell(on: goal)) return false;
        foreach (var seen in outlook.Herd)
            if (seen.Animal == target && Leap.HasFreeWay(outlook, seen, 0)) return true;
        return !leap.EndsWell();
    }
}
