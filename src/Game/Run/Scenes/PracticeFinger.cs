namespace Trovano;

/// <summary>Plays a run with one finger, well enough to show it: holds on, lets go, and touches again when there is somebody to land on.</summary>
sealed class PracticeFinger : Component
{
    /// <summary>Seconds on each animal.</summary>
    public float rideFor = 2.5f;

    /// <summary>Seconds in the air before he looks for somebody.</summary>
    public float flyFor;

    float ridden, flown;

    public override void OnUpdate()
    {
        var rider = Player.Instance;
        bool riding = rider.state == PlayerState.riding;
        ridden = riding ? ridden + Time.Step : 0;
        bool flying = rider.state == PlayerState.flying;
        flown = flying ? flown + Time.Step : 0;
        bool down = riding ? ridden < rideFor : !flying || flown > flyFor && rider.landingRange?.targetedAnimal is not null;
        float sway = 0.08f * MathF.Sin((float)Time.Real);
        Input.Feed(0, new(Screen.Width * (0.5f + sway), Screen.Height * 0.3f), down);
    }
}
