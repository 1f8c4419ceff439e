namespace Trovano;

/// <summary>
/// Rides with one finger: keeps to the lane with the longest free way, draws up behind the next animal, lets go before
/// the steed goes wild, and touches again when the lasso reaches somebody.
/// </summary>
sealed class RidingFinger
{
    const float SeesAhead = 45, LaneWidth = 2.5f, MostAcross = 10, Eagerness = 1.7f, InchesForSpeed = 0.0035f;
    const float ReachFrom = 6, ReachTo = 22, ReachAcross = 6, Height = 0.3f, ShortestRide = 1.5f;
    const int Lanes = 9;

    readonly List<Animal> herd = [];
    float across = 0.5f, ridden;

    /// <summary>For those who want to look at one animal for longer.</summary>
    public bool StaysOn;

    public void Move()
    {
        var rider = Player.Instance;
        if (rider.state is PlayerState.waitingForStart) { Touch(true); return; }
        if (rider.state != PlayerState.riding || rider.steed is not { Alive: true } steed)
        {
            ridden = 0;
            across = 0.5f;
            Touch(rider.landingRange?.targetedAnimal is not null);
            return;
        }
        if (Time.Scale == 0)
        {
            // The game waits for the finger that steers.
            Touch(true);
            return;
        }
        ridden += Time.Step;
        var next = NextOf(rider);
        float free = Steer(rider, steed, next);
        Touch(!ShouldJump(rider, steed, next, free));
    }

    void Touch(bool down) => Input.Feed(0, new(Screen.Width * across, Screen.Height * Height), down);

    bool ShouldJump(Player rider, Animal steed, Animal? next, float free)
    {
        if (StaysOn || ridden < ShortestRide) return false;
        bool stuck = free < 7;
        if (next is null) return stuck || steed.angerStage >= 3;
        var way = next.Position - rider.Position;
        bool inReach = way.Z is > ReachFrom and < ReachTo && MathF.Abs(way.X) < ReachAcross;
        bool isCatching = AnimalCaptureController.Instance.currentState == CaptureState.capturing && steed.angerStage < 1;
        return stuck || inReach && !isCatching || steed.angerStage >= 2 && way.Z < SeesAhead;
    }

    Animal? NextOf(Player rider)
    {
        herd.Clear();
        Scene.GetAll(herd);
        Animal? best = null;
        float least = float.MaxValue;
        foreach (var animal in herd)
        {
            if (animal.state != AnimalState.running || animal.Position.Z - rider.Position.Z is <= ReachFrom or >= SeesAhead) continue;
            float effort = MathF.Abs(animal.Position.X - rider.Position.X) + 0.4f * (animal.Position.Z - rider.Position.Z);
            // What the zoo does not have yet is worth a detour.
            if (LandingRange.IsAnimalCapturable(animal)) effort -= 8;
            if (effort < least) (best, least) = (animal, effort);
        }
        return best;
    }

    /// <summary>Looks along some lanes and takes the best one. Answers how far the way ahead is free.</summary>
    float Steer(Player rider, Animal steed, Animal? next)
    {
        var here = rider.Position;
        float best = float.MinValue, lane = 0, ahead = SeesAhead;
        for (int i = -Lanes / 2; i <= Lanes / 2; i++)
        {
            float x = i * LaneWidth;
            float free = FreeWay(here with { X = here.X + x, Y = 1 });
            if (i == 0) ahead = free;
            float worth = free * 1.2f - MathF.Abs(x) * 0.8f;
            if (next is not null) worth -= MathF.Abs(here.X + x - next.Position.X) * 1.1f;
            if (worth > best) (best, lane) = (worth, x);
        }
        float wanted = Math.Clamp(lane * Eagerness, -MostAcross, MostAcross);
        float inches = (wanted - steed.xVelocity) * InchesForSpeed;
        across = Math.Clamp(across + inches * Screen.Dpi / Screen.Width, 0.04f, 0.96f);
        return ahead;
    }

    float FreeWay(Vector3 from)
    {
        const float wide = 1.6f, bodies = 3.4f, aheadOfUs = 4;
        float free = Physics.Ball(from, wide, Vector3.UnitZ, SeesAhead, Layers.Obstacle | Layers.SideObstacle) is { } wall ? wall.Distance : SeesAhead;
        foreach (var other in herd)
        {
            if (other.state != AnimalState.running || MathF.Abs(other.Position.X - from.X) > bodies) continue;
            float gap = other.Position.Z - from.Z - aheadOfUs;
            // They run too, so there is more room than it looks, unless they are close.
            if (gap > -aheadOfUs - 2) free = MathF.Min(free, MathF.Max(0, gap) * 1.8f);
        }
        return free;
    }
}
