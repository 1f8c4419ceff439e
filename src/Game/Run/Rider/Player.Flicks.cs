using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

// The other way to jump, for those who choose it in the settings: the finger stays down to ride, and a flick jumps.
public sealed partial class Player
{
    const float LeastFlickInches = 0.08f;

    /// <summary>Inches a second. Slower drags steer.</summary>
    const float FlickSpeed = 6;

    int flickCount;
    Vector2 flickStart;

    /// <summary>The settings show the release as chosen in any case.</summary>
    public bool IsFlickToJump() => false;

    /// <summary>What was really chosen.</summary>
    public bool JumpsByFlick => flickToJump;

    /// <summary>No key can flick, and whom the lesson asks to let go may do just that.</summary>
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

    /// <summary>A flick begins where the finger gets fast upwards, and is over when it steers again.</summary>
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
        if (flickCount < 1 || way.Length() / Screen.Dpi <= LeastFlickInches || state != PlayerState.riding || canJumpTimer > 0) return;
        var lesson = TutorialController.Instance;
        bool straight = lesson is { activeState: eTutorialState.Active, TutorialStage: < STEP_DRAG_CONTROLS };
        StartJump(straight ? 0 : GetAutoAimDirection(BearingOf(way) / 2));
    }

    /// <summary>0 for straight up or ahead, growing to the right.</summary>
    static float BearingOf(Vector2 way) => MathF.Atan2(way.X, way.Y) * Angles.ToDegrees;
}
