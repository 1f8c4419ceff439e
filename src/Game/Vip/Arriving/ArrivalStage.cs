namespace Trovano;

/// <summary>The ship as the place of an arrival: no buttons, evening light, and a camera that sees the sky around the pen and comes nearer all the time. All of it ends with the arrival, however that ends.</summary>
sealed class ArrivalStage : IDisposable
{
    const float FromAfar = 116, FromNear = 42, SkyAhead = 20, ApproachSeconds = 4.2f, Dusk = 0.9f, Dawn = 1.4f;

    readonly ZooAirshipBase ship;
    readonly GameObject middle;
    readonly Routine approach;
    readonly Lighting day = Environment.Current, evening = Lighting.Of("Arrival");

    public ArrivalStage(ZooAirshipBase ship, ZooEnclosureSection pen)
    {
        this.ship = ship;
        ship.currentState = ZooAirshipState.UPGRADING;
        UIController.Instance.HideZooUI();
        middle = pen.Object.Add(new GameObject("arrival"));
        // Not by the pen: as long as nobody sees it, it rests.
        approach = CameraTargetZoo.Instance.Run(Approach(pen.centerPosition));
        Environment.Blend(evening, Dusk);
    }

    Steps Approach(Vector3 home)
    {
        var eye = CameraTargetZoo.Instance;
        for (var time = new TweenTime(ApproachSeconds, EaseType.SineInOut, unscaled: true); time.Next();)
        {
            middle.Position = home + new Vector3(0, 0, SkyAhead * (1 - time.Part));
            var offset = ZooView.Nearer(float.Lerp(FromAfar, FromNear, time.Part)) + new Vector3(0, home.Y, 0);
            (eye.focusObject, eye.focusObjectOffset, eye.focusObjectOffsetZ) = (middle, offset, -ZooView.Ahead);
            yield return Waits.NextFrame;
        }
    }

    public void Dispose()
    {
        // Who rides off has another light already.
        if (Environment.Current == evening) Environment.Blend(day, Dawn);
        approach.Stop();
        middle.Live?.Destroy();
        if (!ship.Alive) return;
        CameraTargetZoo.Existing?.focusObject = null;
        if (ship.currentState == ZooAirshipState.UPGRADING) ship.currentState = ZooAirshipState.INTERACTABLE;
        UIController.Existing?.ShowZooUI();
    }
}
