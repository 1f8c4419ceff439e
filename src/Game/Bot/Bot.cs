namespace Trovano;

/// <summary>
/// Plays the whole game with one finger, as a practised player would: answers what it is asked, runs,
/// catches, builds and buys. It knows what a player can see and learn, and changes nothing but by touching the glass.
/// </summary>
[Order(-1000)]
public sealed class Bot : Component
{
    RidingFinger riding = new();
    readonly TappingFinger tapping = new();

    /// <param name="overlooks">The share of what is in its way that it never notices. Above 0 it stands for people.</param>
    public static void Start(ulong seed, float overlooks = 0)
    {
        var o = new GameObject("bot") { SurvivesLoads = true };
        o.Add<Bot>(b =>
        {
            b.tapping.Dice = new(seed);
            if (overlooks <= 0) return;
            b.riding = new(new(overlooks, new(seed)));
            // What it bought would hide what its rides pay.
            PublisherLink.Publisher.Rules.PlayMoneyAMonth = 0;
        });
        Scene.Add(o);
    }

    public override void OnUpdate()
    {
        tapping.HasRidden |= IsRiding;
        if (IsRiding) riding.Move();
        else tapping.Move();
    }

    /// <summary>During a run the interface is off, unless something asks for an answer.</summary>
    internal static bool IsRiding =>
        GM.InstanceExists() && GM.Instance.gameState == GameState.Game && !UIEvents.On && !UIEvents.Urgent
        && (Player.Instance.IsUnderWay || Player.Instance.state == PlayerState.waitingForStart);
}
