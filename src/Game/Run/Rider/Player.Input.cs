namespace Trovano;

public sealed partial class Player
{
    const string FlickKey = "flickToJump", SensitivityKey = "steeringSensitivity2";

    /// <summary>How strongly a drag of one inch in a sixtieth of a second steers the steed. It is the same on every screen.</summary>
    const float InputForAnInch = 215;

    public float steeringSensitivity = 1.5f;
    public bool flickToJump = true, ignoreInputThisFrame;
    public float canJumpDelay = 0.3f, canJumpTimer = 0.6f;

    /// <summary>
    /// False until the first jump of a ride. Before that a screen without a finger means that the player has not begun; afterwards it
    /// means: jump.
    /// </summary>
    public bool leftFirstAnimal;

    /// <summary>Seconds in which the lifting of a finger doesn't make the rider jump.</summary>
    float pressEndsUnheard;

    public Vector2 lastTouchPos;
    float lastAngle;
    (int, int) lastWindow;

    public bool IsTouchInPauseArea(Touch touch)
    {
        float side = Screen.Height / 10f;
        return touch.Position.X > Screen.Width - side && touch.Position.Y > Screen.Height - side;
    }

    public void ForceLastTouchPos(Vector2 pos) => lastTouchPos = pos;

    /// <summary>
    /// Whether the rider could jump off now. Without a finger on the screen he does it as soon as he can, which must not be a frame before he is
    /// thrown.
    /// </summary>
    public bool CanJump => canJumpTimer <= 0 && steed.Live is not { IsWindingUp: true };

    public void BlockJumping(float duration) => canJumpTimer = duration;

    void ReadInput()
    {
        pressEndsUnheard -= Time.Step;
        if (TimeManager.Instance.Paused || TutorialController.Instance.stopAnimal || ignoreInputThisFrame) return;
        if (Input.TouchCount == 0)
        {
            if (!MustFlick && leftFirstAnimal) JumpIfReady();
            return;
        }
        var touch = Input.Touch(0);
        // In a window of another size the finger lies elsewhere, but nobody has dragged it there.
        var window = (Screen.Width, Screen.Height);
        if (touch.Phase == TouchPhase.Began || window != lastWindow) BeginDrag(touch);
        lastWindow = window;
        if (state == PlayerState.flying && !IsTouchInPauseArea(touch))
        {
            Land();
            return;
        }
        if (touch.Phase == TouchPhase.Moved)
        {
            Steer(touch);
            if (flickToJump) FollowFlick(touch);
            lastTouchPos = touch.Position;
        }
        else if (touch.Phase == TouchPhase.Ended && !GM.Instance.Pauses(touch))
        {
            if (pressEndsUnheard > 0) pressEndsUnheard = 0;
            else if (MustFlick) JumpByFlick(touch);
            else JumpIfReady();
        }
    }

    void BeginDrag(Touch touch)
    {
        lastTouchPos = touch.Position;
        flickedAt = double.MinValue;
    }

    void Steer(Touch touch)
    {
        if (!steed.Alive) return;
        const float shortestStep = 0.015f, shortestTouchStep = 0.0025f;
        bool own = CheatOptions.Current.useTouchDelta;
        float across = own ? touch.Step.X : touch.Position.X - lastTouchPos.X;
        float seconds = own ? MathF.Max(touch.StepTime, shortestTouchStep) : MathF.Max(Time.Step, shortestStep);
        steed.Turn(InputForAnInch * across / Screen.Dpi / seconds / 60);
        // A turn slows the rider down. The steed turns a frame late, so this is the turn that the drag before has asked for.
        float turned = MathF.Min(MathF.Abs(steed.currentAngle - lastAngle), 50);
        lastAngle = steed.currentAngle;
        speed = MathF.Max(speed - turned / 25 * speed * Time.Step, minSpeed);
    }

    void JumpIfReady()
    {
        if (state != PlayerState.riding || !CanJump) return;
        float angle = GetAutoAimDirection(Object.Euler.Y);
        // Whoever presses a key is not on his way to a button.
        if (Input.ByKeys) StartJump(angle);
        else LetGo(angle);
    }

    void StartJump(float angle)
    {
        letGoAt = double.MinValue;
        Run(Jump(angle, crashed: false, ignoreJumpOverride: false, isSuperJump: false));
    }
}
