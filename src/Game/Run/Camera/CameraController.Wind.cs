namespace Trovano;

// Speed that can be seen: the faster the rider, the more streaks of wind fly past him.
public sealed partial class CameraController
{
    /// <summary>The middle of the streaks, from the rider: a little above him and mostly ahead.</summary>
    static readonly Vector3 windAt = new(0, 1, 9);

    readonly WindFeel wind = RunFeel.Tuned.Wind;

    public Particles? speedStreaks;

    float prevZ;

    void BlowPast()
    {
        float way = Position.Z - prevZ;
        prevZ = Position.Z;
        if (Time.Step == 0 || speedStreaks is not { } streaks) return;
        var rider = Player.Instance;
        streaks.Rate = 0;
        if (GM.Instance.gameState != GameState.Game || !rider.IsUnderWay) return;
        (streaks.Position, streaks.Object.Rotation) = (rider.Position + Vector3.Transform(windAt, rider.Object.Rotation), rider.Object.Rotation);

        float speed = way / Time.Step, share = Math.Clamp((speed - wind.FromSpeed) / (wind.FullSpeed - wind.FromSpeed), 0, 1);
        streaks.SimulationSpeed = float.Lerp(wind.SlowestPace, 1, share);
        if (rider.state == PlayerState.flying) streaks.Rate = wind.InFlight;
        else if (speed >= wind.FromSpeed) streaks.Rate = float.Lerp(wind.Fewest, wind.Most, share);
    }
}
