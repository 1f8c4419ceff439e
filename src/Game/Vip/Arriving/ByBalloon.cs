using static Engine.Waits;

namespace Trovano;

/// <summary>The arrival of a guest of honour: a balloon sets him down on his podium in front of the red carpet, and takes the podium away again.</summary>
static class ByBalloon
{
    const float FlightSeconds = 2.2f, BeforeTheLeap = 0.25f, LeapSeconds = 0.55f, LeavesSeconds = 2.4f;

    /// <summary>All of these are measured from the middle of the pen.</summary>
    static readonly Vector3 sky = new(-16, 46, 26), bend = new(-12, 6, 4), stop = new(0, 3, -11), aside = new(16, 9, -9), away = new(60, 44, 4);

    /// <summary>Where the camera looks during the flight, measured from the pen.</summary>
    public static readonly Vector3 Middle = new(-1, 0, 13);

    public static Steps Bring(ZooEnclosureSection pen, ZooAnimal guest)
    {
        var (home, middle) = (guest.LocalPosition, pen.centerPosition - pen.Position);
        var podium = pen.Object.Add(ShipParts.Shadowless(Scenery.Build(ShipParts.Place, "honour", "flyingPodium")));
        podium.LocalPosition = middle + sky;
        guest.Object.LocalRotation = Angles.Looking(-ZooView.Way with { Y = 0 });
        guest.Get<Animal>()!.anim!.SetTrigger("isResetIdle");
        AudioGlobal.BalloonComesDown();
        for (var flight = Auto.CurveTo(podium, middle + bend, middle + stop, FlightSeconds, EaseType.SineOut); flight.MoveNext() && guest.Alive;)
        {
            guest.LocalPosition = podium.LocalPosition;
            yield return NextFrame;
        }
        if (!guest.Alive) yield break;
        yield return RealSeconds(BeforeTheLeap);
        AudioGlobal.AnimalJump();
        yield return All(Auto.CurveTo(guest.Object, (podium.LocalPosition + home) / 2 + new Vector3(0, 9, 0), home, LeapSeconds));
        pen.Run(Leave(podium, middle));
    }

    /// <summary>Flies to the side first, so that the balloon does not hide the guest.</summary>
    static Steps Leave(GameObject podium, Vector3 middle)
    {
        yield return All(Auto.CurveTo(podium, middle + aside, middle + away, LeavesSeconds));
        podium.Destroy();
    }
}
