namespace Trovano;

/// <summary>The ship as the place of an arrival: no buttons, evening light, and a camera that sees the sky around the pen and comes nearer all the time. All of it ends with the arrival, however that ends.</summary>
sealed class ArrivalStage : IDisposable
{
    const float FromAfar = 116, FromNear = 42, ApproachSeconds = 4.6f, Dusk = 0.9f, Dawn = 1.4f;

    readonly ZooAirshipBase ship;
    readonly GameObject middle;
    readonly Routine approach;
    readonly Lighting day = Environment.Current, evening = Lighting.Of("Arrival");

    /// <summary>Where the newcomer will stand, and the camera looks at last.</summary>
    public Vector3 End { private get; set; }

    /// <param name="ahead">From the pen to what the camera looks at first: the newcomer has to come into the picture.</param>
    public ArrivalStage(ZooAirshipBase ship, ZooEnclosureSection pen, Vector3 ahead)
    {
        (this.ship, End) = (ship, pen.centerPosition);
        ship.currentState = ZooAirshipState.UPGRADING;
        UIController.Instance.HideZooUI();
        middle = pen.Object.Add(new GameObject("arrival"));
        // Not by the pen: as long as nobody sees it, it rests.
        approach = CameraTargetZoo.Instance.Run(Approach(pen.centerPosition, ahead));
        Environment.Blend(evening, Dusk);
    }

    Steps Approach(Vector3 home, Vector3 ahead)
    {
        var eye = CameraTargetZoo.Instance;
        for (var time = new TweenTime(ApproachSeconds, EaseType.SineInOut, unscaled: true); time.Next();)
        {
            middle.Position = Vector3.Lerp(home + ahead, End, time.Part);
            var offset = ZooView.NearerInTheMiddle(float.Lerp(FromAfar, FromNear, time.Part)) + new Vector3(0, home.Y, 0);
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
