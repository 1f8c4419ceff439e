namespace Trovano;

/// <summary>
/// Plays a run with one finger, well enough to show it: keeps clear of what is in the way, drifts towards the next animal,
/// lets go when it can be reached, and touches again when it is within the lasso's ring.
/// </summary>
sealed class PracticeFinger : Component
{
    const float SeesAhead = 34, ReachFrom = 5, ReachTo = 20, KeepsBehind = 11;

    /// <summary>Seconds on each animal, at least.</summary>
    public float rideFor = 2.5f;

    /// <summary>Seconds in the air before he looks for somebody.</summary>
    public float flyFor;

    readonly List<Animal> herd = [];
    float ridden, flown, across = 0.5f;

    public override void OnUpdate()
    {
        var rider = Player.Instance;
        bool riding = rider.state == PlayerState.riding, flying = rider.state == PlayerState.flying;
        ridden = riding ? ridden + Time.Step : 0;
        flown = flying ? flown + Time.Step : 0;
        var next = riding ? NextOf(rider) : null;
        if (riding && rider.steed is { } steed) Steer(rider, steed, next);
        bool lets = ridden >= rideFor && (flyFor > 0 || next is not null && next.Position.Z - rider.Position.Z is > ReachFrom and < ReachTo && MathF.Abs(next.Position.X - rider.Position.X) < 5);
        bool down = riding ? !lets : !flying || flown > flyFor && rider.landingRange?.targetedAnimal is not null;
        Input.Feed(0, new(Screen.Width * across, Screen.Height * 0.3f), down);
    }

    Animal? NextOf(Player rider)
    {
        herd.Clear();
        Scene.GetAll(herd);
        Animal? best = null;
        foreach (var animal in herd)
            if (animal.state == AnimalState.running && animal.Position.Z - rider.Position.Z is > ReachFrom and < SeesAhead && (best is null || Effort(animal) < Effort(best))) best = animal;
        return best;

        float Effort(Animal animal) => MathF.Abs(animal.Position.X - rider.Position.X) + 0.4f * (animal.Position.Z - rider.Position.Z);
    }

    void Steer(Player rider, Animal steed, Animal? next)
    {
        const float mostAcross = 9, eager = 1.6f, inchesForAMetre = 0.0035f;
        float wanted = next is null ? 0 : Math.Clamp((next.Position.X - rider.Position.X) * eager, -mostAcross, mostAcross);
        // One jumps onto animals; running into them ends the ride.
        if (next is not null && next.Position.Z - rider.Position.Z < KeepsBehind) wanted = next.Position.X > rider.Position.X ? -mostAcross : mostAcross;
        var track = LevelSpawner.Instance.GetPathStateAt(rider.Position.Z + 15);
        if (Physics.Ball(rider.Position with { Y = 1 }, 2.2f, steed.Object.Forward, SeesAhead, Layers.Obstacle | Layers.SideObstacle) is { } ahead)
            wanted = (rider.Position.X >= ahead.Object.Position.X && ahead.Object.Layer == Layers.Obstacle || rider.Position.X < track.pathMiddle && ahead.Object.Layer == Layers.SideObstacle ? 1 : -1) * mostAcross;
        float inches = (wanted - steed.xVelocity) * inchesForAMetre;
        across += inches * 200 / Screen.Width;
        // A finger that reaches the edge of the glass is put down anew.
        if (across is > 0.1f and < 0.9f) return;
        across = 0.5f;
        rider.ForceLastTouchPos(new(Screen.Width * across, Screen.Height * 0.3f));
    }
}
