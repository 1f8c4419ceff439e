namespace Trovano;

/// <summary>Watches a game from outside and measures what happens in it.</summary>
[Order(2000)]
public sealed class Witness : Component
{
    const float SettlingSeconds = 5, FurtherBackThanARevive = 100;

    /// <summary>The metres of the current run; null between runs.</summary>
    float? way;

    float running;
    bool rode;
    CaptureState capture;

    public int Runs { get; private set; }
    public double Meters { get; private set; }
    public double LongestRun { get; private set; }
    public int Captures { get; private set; }

    /// <summary>After how many seconds the zoo could be touched for the first time; null before that.</summary>
    public double? ZooReachedAt { get; private set; }

    /// <summary>True if the rider has been riding for a while without falling or standing still. Only these frames are used to measure speed.</summary>
    public bool IsUnderWay { get; private set; }

    /// <summary>
    /// True if the rider sat in the saddle for the whole frame. Jumps and landings start routines, which allocate a little memory, so they don't
    /// count.
    /// </summary>
    public bool IsSteady { get; private set; }

    /// <summary>One word for the screen that the player sees; empty between two screens.</summary>
    public string OnScreen
    {
        get
        {
            if (Scene.Active != "GameScene" || !GM.InstanceExists() || !UIController.InstanceExists()) return "title";
            if (UIController.Instance.screenWipe is { Object.On: true }) return "";
            return UIController.Instance.uiAnim?.State().Name switch
            {
                HudStates.AppOpen => "title",
                HudStates.GameStart => "run",
                HudStates.AnimalCapture => "catch",
                HudStates.ZooAnimalSelected => "animal",
                HudStates.ZooLevelSelect => "map",
                { } state when state.StartsWith(HudStates.GameOver, StringComparison.Ordinal) => "results",
                { } state when state.StartsWith("UI_zoo", StringComparison.Ordinal) => "zoo",
                _ => "",
            };
        }
    }

    /// <summary>Where the player is: the screen, and with it the land of a run or the ship of the zoo.</summary>
    public string Place => OnScreen switch
    {
        "" => "on the way",
        "run" => $"run {LevelSpawner.Existing?.LoadedArea}",
        "zoo" => $"zoo {ZooAirshipManager.Existing?.lastAirshipLoaded}",
        var screen => screen,
    };

    public static Witness Call()
    {
        var o = new GameObject("witness") { SurvivesLoads = true };
        var witness = o.Add<Witness>();
        Scene.Add(o);
        return witness;
    }

    public override void OnAfterUpdate()
    {
        IsUnderWay = IsSteady = false;
        Milestones.Watch();
        if (!GM.InstanceExists() || !Player.InstanceExists()) return;
        var now = GM.Instance.gameState;
        // After a retry the run counts as begun for some frames while the rider still lies where he fell.
        bool isOnTheTrack = now == GameState.Game && Player.Instance.IsUnderWay;
        if (isOnTheTrack) FollowRun(Player.Instance.Position.Z);
        else if (now is not (GameState.Game or GameState.Paused)) way = null;
        if (now == GameState.Zoo && ZooReachedAt is null && ZooTakesTouches) ZooReachedAt = Time.Real;
    }

    // A new player passes through the zoo on his way to the lesson without seeing it, which does not count.
    bool ZooTakesTouches => StartScreenManager.Instance.status == StartStatus.COMPLETE && (Runs > 0 || TutorialController.Instance.IsComplete);

    void FollowRun(float metres)
    {
        if (way is not { } before || metres < before - FurtherBackThanARevive) (Runs, before, running) = (Runs + 1, 0, 0);
        way = MathF.Max(before, metres);
        Meters += way.Value - before;
        LongestRun = Math.Max(LongestRun, metres);
        running += Time.Step;
        bool rides = Player.Instance.state == PlayerState.riding;
        IsUnderWay = running > SettlingSeconds && Time.Step > 0;
        (IsSteady, rode) = (IsUnderWay && rides && rode, rides);
        var state = AnimalCaptureController.Instance.currentState;
        if (state == CaptureState.captured && capture != CaptureState.captured) Captures++;
        capture = state;
    }
}
