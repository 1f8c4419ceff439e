namespace Trovano;

/// <summary>Watches a game from outside and counts what happens in it.</summary>
[Order(2000)]
public sealed class Witness : Component
{
    const float SettlingSeconds = 5;

    GameState before = GameState.Zoo;
    float way, wayBefore;

    public int Runs { get; private set; }
    public double Meters { get; private set; }
    public double LongestRun { get; private set; }
    public int Captures { get; private set; }

    /// <summary>Seconds since the start until the zoo could first be touched.</summary>
    public double? ZooReachedAt { get; private set; }

    /// <summary>The rider has been under way for a while, and neither fell nor stands still: the frames by which speed is measured.</summary>
    public bool IsUnderWay { get; private set; }

    /// <summary>Under way, and in the saddle for the whole frame. A jump and a landing start routines, which cost a little memory.</summary>
    public bool IsSteady { get; private set; }

    /// <summary>One word for what the player looks at; empty on the way from one thing to the next.</summary>
    public string OnScreen
    {
        get
        {
            if (Scene.Active != "GameScene" || !GM.InstanceExists() || !UIController.InstanceExists()) return "title";
            return UIController.Instance.uiAnim?.State().Name switch
            {
                "UI_appOpen" => "title",
                "UI_gameStart" => "run",
                "UI_animalCapture" => "catch",
                "UI_zooAnimalSelected" => "animal",
                "UI_zooLevelSelect" => "map",
                { } state when state.StartsWith("UI_gameOver", StringComparison.Ordinal) => "results",
                { } state when state.StartsWith("UI_zoo", StringComparison.Ordinal) => "zoo",
                _ => "",
            };
        }
    }

    CaptureState capture;
    float running;
    bool rode;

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
        if (!GM.InstanceExists() || !Player.InstanceExists()) return;
        var now = GM.Instance.gameState;
        if (now == GameState.Game) FollowRun();
        else if (before == GameState.Game && now != GameState.Paused) EndRun();
        if (now == GameState.Zoo && ZooReachedAt is null && UIEvents.On && StartScreenManager.Instance.status == StartStatus.COMPLETE) ZooReachedAt = Time.Real;
        if (now != GameState.Paused) before = now;
    }

    void FollowRun()
    {
        if (before != GameState.Game) (Runs, wayBefore, running) = (Runs + 1, 0, 0);
        running += Time.Step;
        bool rides = Player.Instance.state == PlayerState.riding;
        IsUnderWay = running > SettlingSeconds && Time.Step > 0 && Player.Instance.state != PlayerState.crashed;
        (IsSteady, rode) = (IsUnderWay && rides && rode, rides);
        way = MathF.Max(wayBefore, Player.Instance.Position.Z);
        // A retry begins again at the start without leaving the run.
        if (Player.Instance.Position.Z < wayBefore - 100) { EndRun(); Runs++; }
        wayBefore = way;
        var state = AnimalCaptureController.Instance.currentState;
        if (state == CaptureState.captured && capture != CaptureState.captured) Captures++;
        capture = state;
    }

    void EndRun()
    {
        Meters += wayBefore;
        LongestRun = Math.Max(LongestRun, wayBefore);
        (way, wayBefore, running) = (0, 0, 0);
    }

    /// <summary>The run under way counts too.</summary>
    public void Finish() => EndRun();
}
