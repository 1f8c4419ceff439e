namespace Trovano;

/// <summary>
/// Hides a card during a ride and while something else is open. It is back when the deck is free again, and leaves after the player has had the time
/// to read it.
/// </summary>
public sealed class StaysAtHome : Component
{
    /// <summary>Counts down only while the card can be seen.</summary>
    public float SecondsLeft;

    bool isAway, isLeaving;

    /// <summary>Newer cards lie over the older ones.</summary>
    bool IsOnTop
    {
        get
        {
            StaysAtHome? top = null;
            foreach (var sibling in Object.Parent!.Children) top = sibling.Get<StaysAtHome>() ?? top;
            return top == this;
        }
    }

    /// <summary>After the routines, because the card may still be sliding in.</summary>
    public override void OnAfterUpdate()
    {
        bool wasAway = isAway;
        isAway = !ClanSystemNotification.MayShow;
        if (isAway || wasAway)
        {
            var group = Object.GetOrAdd<CanvasGroup>();
            (group.Alpha, group.BlocksRaycasts) = isAway ? (0, false) : (1, true);
        }
        if (isAway || isLeaving || !IsOnTop || (SecondsLeft -= Time.RealStep) > 0) return;
        isLeaving = true;
        Object.Leave();
    }
}
