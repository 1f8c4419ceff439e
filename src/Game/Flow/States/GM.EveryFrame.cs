namespace Trovano;

public sealed partial class GM
{
    const int PlayTimeTick = 20;
    const string OpenedTodayKey = "OpentGameCount", PlayedTodayKey = "StartGameTime";

    double lastRealTime;

    /// <summary>Shows the distance of the current run.</summary>
    public Text? distance;

    /// <summary>Length of this run in metres, with those that the cannon added.</summary>
    public float finalRunDist;

    /// <summary>How many times the game was opened today.</summary>
    public int PerDayTotalOpenGameCount
    {
        get => Preferences.GetInt(OpenedTodayKey);
        set => Preferences.SetInt(OpenedTodayKey, value);
    }

    /// <summary>How many seconds the player has played today, counted in steps of <see cref="PlayTimeTick"/>.</summary>
    public int StartGameTime
    {
        get => Preferences.GetInt(PlayedTodayKey);
        set => Preferences.SetInt(PlayedTodayKey, value);
    }

    public override void OnCreate() => UIEvents.HearWhile(static () => !Reins.AreHeld);
    public override void OnStart() => UIController.Instance.GivePartsTo(this);

    /// <summary>A player who closes the game during a ride keeps what he has earned in it.</summary>
    public override void OnPause(bool paused)
    {
        wasAway = true;
        if (Loop.HasQuit) KeepWhatTheRideHasEarned();
    }

    public override void OnUpdate()
    {
        CountPlayTime();
        MeasureDistance();
    }

    /// <summary>After everything else in this frame, so that a fall, a bite or a catch comes before the pause.</summary>
    public override void OnAfterUpdate() => PauseByTouch();

    void CountPlayTime()
    {
        if (lastRealTime == 0) lastRealTime = Time.Real;
        if (Time.Real - lastRealTime <= PlayTimeTick) return;
        lastRealTime = Time.Real;
        StartGameTime += PlayTimeTick;
    }

    /// <summary>Whether the player has just pressed the pause button.</summary>
    public bool Pauses(Touch touch) => touch.Phase == TouchPhase.Ended && Player.Instance.IsTouchInPauseArea(touch)
        && MayPause && UIController.Instance.pauseButton is { Shown: true };

    void PauseByTouch()
    {
        for (int i = 0; i < Input.TouchCount; i++)
        {
            if (!Pauses(Input.Touch(i))) continue;
            Player.Instance.TakeBackTheJump();
            Pause();
            return;
        }
    }

    void MeasureDistance()
    {
        var rider = Player.Instance;
        // While the player tries on clothes, the rider stands at the beginning of the world. On the way home his steed still runs on for a moment,
        // but the ride has been counted.
        if (rider.state is PlayerState.crashed or PlayerState.UI || Ride.IsOver) return;
        finalRunDist = MathF.Max(rider.Position.Z + rider.cannonDist, rider.MetresPaidFor);
        // Also while the text is hidden. Otherwise it would show the metres of the last run for a moment.
        if (gameState != GameState.Zoo && distance.Live is { } label) label.Write($"{RunMetres:n0}<size=40> {Texts.Get("Meter")}</size>");
    }
}
