namespace Trovano;

/// <summary>
/// Plays the whole game with one finger, as a practised player would: answers what it is asked, runs,
/// catches, builds and buys. It knows what a player can see and learn, and changes nothing but by touching the glass.
/// </summary>
[Order(-1000)]
public sealed class Bot : Component
{
    readonly RidingFinger riding = new();
    readonly TappingFinger tapping = new();

    public static void Start(ulong seed)
    {
        var o = new GameObject("bot") { SurvivesLoads = true };
        o.Add<Bot>(b => b.tapping.Dice = new(seed));
        Scene.Add(o);
    }

    public override void OnUpdate()
    {
        tapping.HasRidden |= IsRiding;
        if (IsRiding) riding.Move();
        else tapping.Move();
    }

    /// <summary>During a run the interface is off, unless something asks for an answer.</summary>
    static bool IsRiding =>
        GM.InstanceExists() && GM.Instance.gameState == GameState.Game && !UIEvents.On && !UIEvents.Urgent
        && (Player.Instance.IsUnderWay || Player.Instance.state == PlayerState.waitingForStart);
}
