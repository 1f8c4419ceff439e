using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

// The second way to jump, which can be chosen in the settings: the finger stays down while riding, and a flick upwards jumps.
public sealed partial class Player
{
    const float LeastFlickInches = 0.08f;

    /// <summary>Inches a second. Slower drags steer.</summary>
    const float FlickSpeed = 6;

    int flickCount;
    Vector2 flickStart;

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

    void BeginFlick(Touch touch) => (flickCount, flickStart) = (0, touch.Position);

    /// <summary>A flick begins where the finger becomes fast upwards, and ends when it steers again.</summary>
    void FollowFlick(Touch touch)
    {
        var step = touch.Position - lastTouchPos;
        bool fast = step.Y > MathF.Abs(step.X) * 0.5f && step.Length() / Screen.Dpi > FlickSpeed * Time.RealStep;
        if (!fast) BeginFlick(touch);
        else if (flickCount++ == 0) flickStart = lastTouchPos;
    }

    void JumpByFlick(Touch touch)
    {
        var way = touch.Position - flickStart;
        if (flickCount < 1 || way.Length() / Screen.Dpi <= LeastFlickInches || state != PlayerState.riding || !CanJump) return;
        var lesson = TutorialController.Instance;
        bool straight = lesson is { activeState: eTutorialState.Active, TutorialStage: < STEP_DRAG_CONTROLS };
        StartJump(straight ? 0 : GetAutoAimDirection(BearingOf(way) / 2));
    }

    /// <summary>The direction in degrees: 0 is straight up or ahead, and it grows to the right.</summary>
    static float BearingOf(Vector2 way) => MathF.Atan2(way.X, way.Y) * Angles.ToDegrees;
}
