namespace Trovano;

/// <summary>
/// Prepares the ship for an arrival: it hides the buttons, makes it evening, and lets the camera move closer from afar. All of this is undone when
/// the arrival ends, for whatever reason.
/// </summary>
sealed class ArrivalStage : IDisposable
{
    const float FromAfar = 116, FromNear = 42, ApproachSeconds = 4.6f, Dusk = 0.9f, Dawn = 1.4f;

    readonly ZooAirshipBase ship;
    readonly GameObject middle;
    readonly Routine approach;
    readonly Lighting day = Environment.Current, evening = Lighting.Of("Arrival");

    Vector3 end;
    float height;

    /// <summary>Tells the camera where in the pen the newcomer will stand, so that he is in the middle of his picture.</summary>
    public void LookAt(ZooAnimal newcomer) => (end, height) = (newcomer.Position, newcomer.Stature.Middle.Y - ZooView.LookHeight);

    /// <param name="ahead">Where the camera looks at first, measured from the pen, so that the arriving animal comes into view.</param>
    public ArrivalStage(ZooAirshipBase ship, ZooEnclosureSection pen, Vector3 ahead)
    {
        (this.ship, end, height) = (ship, pen.centerPosition, pen.centerPosition.Y);
        ship.currentState = ZooAirshipState.UPGRADING;
        UIController.Instance.HideZooUI();
        middle = pen.Object.Add(new GameObject("arrival"));
        // Not run by the pen, because its routines stand still while it is not in view.
        approach = CameraTargetZoo.Instance.Run(Approach(pen.centerPosition, ahead));
        Environment.Blend(evening, Dusk);
    }

    Steps Approach(Vector3 home, Vector3 ahead)
    {
        var eye = CameraTargetZoo.Instance;
        for (var time = new TweenTime(ApproachSeconds, EaseType.SineInOut, unscaled: true); time.Next();)
        {
            middle.Position = Vector3.Lerp(home + ahead, end, time.Part);
            var offset = ZooView.NearerInTheMiddle(float.Lerp(FromAfar, FromNear, time.Part)) + new Vector3(0, float.Lerp(home.Y, height, time.Part), 0);
            (eye.focusObject, eye.focusObjectOffset, eye.focusObjectOffsetZ) = (middle, offset, -ZooView.Ahead);
            yield return Waits.NextFrame;
        }
    }

    public void Dispose()
    {
        // If the player has gone on a ride, the light has been changed already.
        if (Environment.Current == evening) Environment.Blend(day, Dawn);
        approach.Stop();
        middle.Live?.Destroy();
        if (!ship.Alive) return;
        CameraTargetZoo.Existing?.focusObject = null;
        if (ship.currentState == ZooAirshipState.UPGRADING) ship.currentState = ZooAirshipState.INTERACTABLE;
        UIController.Existing?.ShowZooUI();
    }
}
