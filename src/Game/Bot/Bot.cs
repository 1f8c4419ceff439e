namespace Trovano;

/// <summary>
/// Plays the whole game with one finger, like an experienced player: it answers questions, rides, catches, builds and buys. It uses only what a
/// player can see and learn, and changes the game only by touching the screen.
/// </summary>
[Order(-1000)]
public sealed class Bot : Component
{
    RidingFinger riding = new();
    readonly TappingFinger tapping = new();

    /// <param name="overlooks">The part of all obstacles that the bot never notices. Set it above 0 to simulate a human player.</param>
    public static void Start(ulong seed, float overlooks = 0)
    {
        var o = new GameObject("bot") { SurvivesLoads = true };
        o.Add<Bot>(b =>
        {
            b.tapping.Dice = new(seed);
            if (overlooks <= 0) return;
            b.riding = new(new(overlooks, new(seed)));
            // No play money, because purchases would hide how much the bot earns by riding.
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

    /// <summary>True if the bot has to ride and not to press buttons: during a run, unless something on the screen asks for an answer.</summary>
    internal static bool IsRiding =>
        GM.InstanceExists() && GM.Instance.gameState == GameState.Game && !UIEvents.On && !UIEvents.Urgent
        && (Player.Instance.IsUnderWay || Player.Instance.state == PlayerState.waitingForStart);
}
