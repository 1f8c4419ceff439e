namespace Trovano;

// One finger turns the selfie camera, which swings on when the finger is lifted; two fingers zoom.
public sealed partial class AnimalCaptureController
{
    /// <summary>A notch of the mouse wheel zooms like two fingers that part by this much.</summary>
    const float InchesANotch = 0.3f;

    /// <summary>
    /// Degrees that the camera turns for an inch of the screen, round the animal and up or down; and how strongly it swings on when the
    /// finger is lifted.
    /// </summary>
    public float orbitRotationScale = 72, angleRotationScale = -42, releaseRotationScale = 1;

    /// <summary>The share of its swing that the camera loses in a second.</summary>
    public float rotationResistance = 2.6f;

    /// <summary>
    /// Between the first and the second value the camera resists: degrees when it looks down from above, metres when it comes near the
    /// ground.
    /// </summary>
    public float xRotationLimitStart = 34, xRotationLimitEnd = 50, cameraMinHeightStart = 1.1f, cameraMinHeightEnd = 0.5f;
    public float xResistanceLimit = 1.2f, zoomScale = 3;

    /// <summary>Seconds until the camera and its shutter react. At first the finger may still be steering the animal.</summary>
    public float inputTimer;

    const int PointsOfFling = 3;

    /// <summary>Degrees after which the captain need not say any more how the camera is turned. A hand that has just steered moves it a little, too.</summary>
    const float Understood = 30;

    readonly List<Vector2> prevTouchPoints = [];
    Vector2 previousInput;
    float orbitVelocity, angleVelocity, elasticForce, deltaAngle, turned, prevTouchDistance, screenDpi = 200;
    bool zoomEngaged;

    void SetUpSelfies() => screenDpi = Screen.Dpi > 0 ? Screen.Dpi : 200;

    void UpdateCaptureCamera()
    {
        Touch? one = Input.TouchCount > 0 ? Input.Touch(0) : null, two = Input.TouchCount > 1 ? Input.Touch(1) : null;
        inputTimer -= Time.RealStep;
        if (inputTimer >= 0) RememberFinger(one);
        else
        {
            elasticForce = 0;
            Turn(one);
            if (two is { } second) Zoom(one!.Value, second);
            else ApplyTurn();
            if (Input.Wheel != 0) desiredZoom = Math.Clamp(desiredZoom + Input.Wheel * InchesANotch * zoomScale, minZPos, maxZPos);
            zoomEngaged = Input.TouchCount >= 2 || zoomEngaged && Input.TouchCount > 0;
        }
        KeepBeforeWalls();
    }

    static bool IsHeld(Touch touch) => touch.Phase is TouchPhase.Moved or TouchPhase.Stationary;

    void RememberFinger(Touch? touch)
    {
        if (touch is not { } finger) return;
        if (finger.Phase == TouchPhase.Began) BeginFling(finger.Position);
        else if (IsHeld(finger))
        {
            previousInput = finger.Position;
            AddToFling(finger.Position);
        }
    }

    void BeginFling(Vector2 position)
    {
        prevTouchPoints.Clear();
        prevTouchPoints.Add(position);
    }

    bool AddToFling(Vector2 position)
    {
        prevTouchPoints.Add(position);
        if (prevTouchPoints.Count <= PointsOfFling) return false;
        prevTouchPoints.RemoveAt(0);
        return true;
    }

    void Turn(Touch? touch)
    {
        if (touch is { Phase: TouchPhase.Began } began)
        {
            Stop(began.Position);
            BeginFling(began.Position);
        }
        else if (touch is { } held && IsHeld(held)) Drag(held.Position);
        else if (touch is { Phase: TouchPhase.Ended } lifted && !zoomEngaged) Fling(lifted.Position);
        else Coast();
    }

    void Stop(Vector2 position)
    {
        previousInput = position;
        orbitVelocity = angleVelocity = 0;
    }

    void Drag(Vector2 position)
    {
        const float frame = 1 / 60f;
        var way = (position - previousInput) / screenDpi / MathF.Max(Time.RealStep, frame) / 60;
        orbitVelocity = way.X * orbitRotationScale;
        angleVelocity = way.Y * angleRotationScale;
        MeasureTilt();
        if (deltaAngle > xRotationLimitStart) angleVelocity *= Helper2D.Map(deltaAngle, xRotationLimitStart, xRotationLimitEnd, 1, 0);
        if (Height < cameraMinHeightStart) angleVelocity *= Helper2D.Map(Height, cameraMinHeightStart, cameraMinHeightEnd, 1, 0);
        previousInput = position;
        if (AddToFling(position)) HideArrows();
    }

    void Fling(Vector2 position)
    {
        if (prevTouchPoints.Count == 0) return;
        var way = releaseRotationScale * (position - prevTouchPoints[0]) / prevTouchPoints.Count / screenDpi;
        orbitVelocity = way.X * orbitRotationScale;
        angleVelocity = way.Y * angleRotationScale;
    }

    void Coast()
    {
        MeasureTilt();
        if (deltaAngle > xRotationLimitStart)
        {
            elasticForce = Helper2D.Map(deltaAngle, xRotationLimitStart, xRotationLimitEnd, 0, -xResistanceLimit);
            if (angleVelocity > 0) angleVelocity *= Helper2D.Map(MathF.Min(deltaAngle, xRotationLimitEnd), xRotationLimitStart, xRotationLimitEnd, 1, 0);
        }
        else if (Height < cameraMinHeightStart)
        {
            elasticForce = Helper2D.Map(Height, cameraMinHeightStart, cameraMinHeightEnd, 0, xResistanceLimit);
            if (angleVelocity < 0) angleVelocity *= Helper2D.Map(MathF.Max(Height, cameraMinHeightEnd), cameraMinHeightStart, cameraMinHeightEnd, 1, 0);
        }
        elasticForce = Math.Clamp(elasticForce, -xResistanceLimit, xResistanceLimit);
        float kept = MathF.Max(1 - rotationResistance * Time.RealStep, 0);
        orbitVelocity *= kept;
        angleVelocity *= kept;
    }

    float Height => cameraNode?.Position.Y ?? 0;

    void MeasureTilt()
    {
        float angle = (selfieOffsetX?.LocalEuler.X ?? 0) % 360;
        if (angle < 0) angle += 360;
        deltaAngle = angle > 180 ? angle - 360 : angle;
    }

    void ApplyTurn()
    {
        float frames = Time.RealStep * Time.TargetRate;
        float degrees = orbitVelocity * frames;
        if (selfieOffsetY is { } turning) turning.LocalRotation *= Angles.FromEuler(new(0, degrees, 0));
        turned += MathF.Abs(degrees);
        if (turned > Understood && TutorialTextBox.IsSaying(TutorialTextBox.TutorialKeys.Selfie)) TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.Selfie);
        if (selfieOffsetX is { } tilting) Tilt(tilting, (angleVelocity + elasticForce) * frames);
    }

    /// <summary>
    /// Tilts in small steps. A quick finger or a slow frame would otherwise jump over the limits, and the camera would hang upside down
    /// below the animal.
    /// </summary>
    void Tilt(GameObject tilting, float degrees)
    {
        const float step = 1, steepestFromBelow = 80;
        for (float left = MathF.Abs(degrees); left > 0; left -= step)
        {
            var before = tilting.LocalRotation;
            tilting.LocalRotation *= Angles.FromEuler(new(MathF.CopySign(MathF.Min(left, step), degrees), 0, 0));
            MeasureTilt();
            if (degrees > 0 ? deltaAngle <= xRotationLimitEnd : Height >= cameraMinHeightEnd && deltaAngle >= -steepestFromBelow) continue;
            tilting.LocalRotation = before;
            return;
        }
    }

    void Zoom(Touch first, Touch second)
    {
        if (first.Phase == TouchPhase.Ended) LeaveZoom(second.Position);
        float distance = Vector2.Distance(first.Position, second.Position);
        if (second.Phase == TouchPhase.Ended) LeaveZoom(first.Position);
        else if (IsHeld(second))
            desiredZoom = Math.Clamp((selfieZoomOffset?.LocalPosition.Z ?? 0) + (distance - prevTouchDistance) * zoomScale / screenDpi, minZPos, maxZPos);
        prevTouchDistance = distance;
    }

    /// <summary>One of two fingers was lifted. The one that stays must not turn the camera.</summary>
    void LeaveZoom(Vector2 stays)
    {
        Stop(stays);
        prevTouchPoints.Clear();
    }
}
