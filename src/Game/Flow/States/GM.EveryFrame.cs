namespace Trovano;

public sealed partial class GM
{
    const int PlayTimeTick = 20;
    const string OpenedTodayKey = "OpentGameCount", PlayedTodayKey = "StartGameTime";

    double lastRealTime;

    /// <summary>Shows how far the run has come.</summary>
    public Text? distance;

    /// <summary>Metres of this run, with those that the cannon gave.</summary>
    public float finalRunDist;

    /// <summary>How often the game was opened today.</summary>
    public int PerDayTotalOpenGameCount
    {
        get => Preferences.GetInt(OpenedTodayKey);
        set => Preferences.SetInt(OpenedTodayKey, value);
    }

    /// <summary>Seconds of play today, counted in steps.</summary>
    public int StartGameTime
    {
        get => Preferences.GetInt(PlayedTodayKey);
        set => Preferences.SetInt(PlayedTodayKey, value);
    }

    public override void OnCreate() => UIEvents.HearWhile(static () => !Reins.AreHeld);
    public override void OnStart() => UIController.Instance.GivePartsTo(this);

    /// <summary>Whoever closes the game in the middle of a ride keeps what it has brought.</summary>
    public override void OnPause(bool paused)
    {
        if (!Loop.HasQuit) return;
        EndRun();
        Try(static () => BreedingManager.Instance.TakeInTheMatch());
    }

    public override void OnUpdate()
    {
        CountPlayTime();
        MeasureDistance();
    }

    /// <summary>Whatever else happens in this frame, a fall, a bite or a catch, comes before the pause.</summary>
    public override void OnAfterUpdate() => PauseByTouch();

    void CountPlayTime()
    {
        if (lastRealTime == 0) lastRealTime = Time.Real;
        if (Time.Real - lastRealTime <= PlayTimeTick) return;
        lastRealTime = Time.Real;
        StartGameTime += PlayTimeTick;
    }

    void PauseByTouch()
    {
        if (!MayPause || UIController.Instance.pauseButton is not { Shown: true }) return;
        for (int i = 0; i < Input.TouchCount; i++)
        {
            var touch = Input.Touch(i);
            if (touch.Phase != TouchPhase.Ended || !Player.Instance.IsTouchInPauseArea(touch)) continue;
            Pause();
            return;
        }
    }

    void MeasureDistance()
    {
        var rider = Player.Instance;
        // On the stage where he gets a hat he stands at the beginning of the world.
        if (rider.state is PlayerState.crashed or PlayerState.UI) return;
        finalRunDist = MathF.Max(rider.Position.Z + rider.cannonDist, rider.MetresPaidFor);
        // Before it is shown, too: the metres of the last run would flash up.
        if (gameState != GameState.Zoo && distance.Live is { } label) label.Write($"{RunMetres:n0}<size=40> {Texts.Get("Meter")}</size>");
    }
}
