using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

// The second way to jump, which can be chosen in the settings: the finger stays down while riding, and a flick upwards jumps.
public sealed partial class Player
{
    const float LeastFlickInches = 0.08f;

    /// <summary>Inches a second. Slower drags steer.</summary>
    const float FlickSpeed = 6;

    /// <summary>So many seconds after its last quick step a flick still counts: a mouse comes to rest before its button is let go.</summary>
    const float FlickLasts = 0.3f;

    Vector2 flickStart;
    double flickedAt = double.MinValue;

    /// <summary>Always false. <see cref="JumpsByFlick"/> tells what the player has chosen.</summary>
    public bool IsFlickToJump() => false;

    /// <summary>Whether the player has chosen to jump by a flick.</summary>
    public bool JumpsByFlick => flickToJump;

    /// <summary>With keys there is no flick, and the lesson asks the player to let go, so both always jump on release.</summary>
    bool MustFlick => flickToJump && !Input.ByKeys && TutorialController.Instance.IsComplete;

    public void SetControlFlick(bool setFlick)
    {
        OstrixPrefs.SetInt(FlickKey, setFlick ? 1 : 0);
        if (setFlick != flickToJump)
            Report.Event(setFlick ? UserHabitsAnalyticConstants.CHANGE_TO_FLINCK : UserHabitsAnalyticConstants.CHANGE_TO_RELEASE);
        flickToJump = setFlick;
    }

    public void SetSteeringSensitivity(float sensitivity)
    {
        steeringSensitivity = sensitivity;
        OstrixPrefs.SetFloat(SensitivityKey, sensitivity);
    }

    public float GetSteeringSensitivity() => steeringSensitivity;

    bool IsFlicking => Time.Real < flickedAt + FlickLasts;

    /// <summary>A flick begins where the finger becomes fast upwards. It ends when the finger steers again, or has been slow or at rest for a moment.</summary>
    void FollowFlick(Touch touch)
    {
        var step = touch.Position - lastTouchPos;
        if (step.Length() / Screen.Dpi <= FlickSpeed * Time.RealStep) return;
        bool goesUp = step.Y > MathF.Abs(step.X) * 0.5f;
        if (goesUp && !IsFlicking) flickStart = lastTouchPos;
        flickedAt = goesUp ? Time.Real : double.MinValue;
    }

    void JumpByFlick(Touch touch)
    {
        var way = touch.Position - flickStart;
        if (!IsFlicking || way.Length() / Screen.Dpi <= LeastFlickInches || state != PlayerState.riding || !CanJump) return;
        var lesson = TutorialController.Instance;
        bool straight = lesson is { activeState: eTutorialState.Active, TutorialStage: < STEP_DRAG_CONTROLS };
        StartJump(straight ? 0 : GetAutoAimDirection(BearingOf(way) / 2));
    }

    /// <summary>The direction in degrees: 0 is straight up or ahead, and it grows to the right.</summary>
    static float BearingOf(Vector2 way) => MathF.Atan2(way.X, way.Y) * Angles.ToDegrees;
}
