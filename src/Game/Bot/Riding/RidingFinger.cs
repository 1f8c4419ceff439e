using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

/// <summary>
/// Rides with one finger. Each landing makes the lasso shorter, so the bot stays on an animal as long as it is calm. It jumps for an animal that the
/// zoo lacks, before its steed goes wild, and when there is no way ahead.
/// </summary>
sealed class RidingFinger
{
    const float Height = 0.3f, Rim = 0.03f, InchesForSpeed = 0.005f, StillToCome = 0.7f, UsualStep = 1 / 60f;
    const int FramesBetweenLooks = 3;

    /// <summary>In seconds: how long before its steed gets angry the bot looks for another one, and how long before a crash it jumps off.</summary>
    const float Foresight = 3.5f, TightSpot = 0.6f, LastMoment = 0.15f;

    /// <summary>
    /// How many metres an animal may leave its predicted way in a second. The bot is more careful when it has time to wait for a better jump.
    /// </summary>
    const float Doubt = 3.5f, DoubtInHaste = 2;

    readonly Outlook outlook;
    readonly Pathfinder pathfinder;
    readonly Clumsiness? clumsiness;
    readonly int framesBetweenLooks;
    float across = 0.5f, pushed;
    int frames;
    bool letsGo;

    /// <summary>The animal that the last jump was for.</summary>
    Animal? goal;

    /// <summary>If true, the bot never jumps. For tests and scenes that show one animal for a long time.</summary>
    public bool StaysOn;

    /// <param name="clumsiness">Null for a bot that rides as well as it can.</param>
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
        // A catch stops time, and the ride only goes on while the finger is down.
        if (Time.Scale == 0) letsGo = false;
        else if (frames++ % framesBetweenLooks == 0 || Time.Step > 1.5f * UsualStep)
        {
            outlook.Look(steed.Position, steed);
            var next = StaysOn ? null : Next(steed);
            pathfinder.Find(steed, next);
            // The finger has to be down for at least a frame before it can be lifted.
            letsGo = !letsGo && !StaysOn && rider.CanJump && WantsToJump(rider, steed, next);
            goal = next?.Animal;
        }
        if (!letsGo && Input.TouchCount > 0) Steer(steed);
        Touch(!letsGo);
    }

    /// <summary>
    /// Steers to the chosen lane. The steed reacts a frame late, so what was steered last is subtracted. Otherwise it would swing from side to side.
    /// </summary>
    void Steer(Animal steed)
    {
        const float wellAside = 5;
        float lane = Lesson == STEP_DRAG_CONTROLS ? wellAside : pathfinder.Lane;
        pushed = Pathfinder.Towards(lane, steed.Position.X, steed.speed) - steed.xVelocity - pushed * StillToCome;
        // The steed reacts to the speed of the drag, so a long frame needs a longer one.
        float inches = pushed * InchesForSpeed * MathF.Max(1, Time.Step / UsualStep);
        across = Math.Clamp(across + inches * Screen.Dpi / Screen.Width, Rim, 1 - Rim);
    }

    /// <summary>The current step of the first lesson; null if there is none.</summary>
    static TutorialController.eTutorialStage? Lesson =>
        TutorialController.Instance is { activeState: eTutorialState.Active } lesson ? lesson.TutorialStage : null;

    static bool IsTaming => AnimalCaptureController.Instance.currentState == CaptureState.capturing;

    /// <summary>True if it is time to leave the steed, because it will soon eat or throw its rider, tamed or not.</summary>
    static bool MustLeave(Animal steed) => IsTaming
        ? steed.angerStage > 2 || steed.angerStage > 0 && !steed.buckWhenAngry
        : steed.angerStage > 0 || steed.angerTimer < Foresight;

    /// <summary>The animal to jump for, if it is time to leave the steed or if one is worth it. Else null.</summary>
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
        // Many crashes that the bot predicts do not happen, but a jump without an animal to land on always ends the ride.
        if (pathfinder.SecondsLeft < LastMoment) return leap.EndsWell();
        if (pathfinder.SecondsLeft < TightSpot) return leap.EndsWell(DoubtInHaste);
        if (MustLeave(steed) && steed.angerStage > 0) return leap.EndsWell(steed.angerStage == 1 ? DoubtInHaste : 0);
        if (!IsTaming && RideGoals.AskForHurdles && leap.ClearsAnObstacle() && leap.EndsWell(DoubtInHaste)) return true;
        return next is { } seen && leap.EndsWell(Doubt, seen.Animal);
    }

    /// <summary>
    /// Whether to land on the animal in the ring. On a good one the bot lands at once, unless a mission wants a longer jump or another animal.
    /// Shortly before the jump ends it lands on any.
    /// </summary>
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
