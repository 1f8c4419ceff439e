namespace Trovano;

/// <summary>Hides a card during a ride. It is back when the player comes home, so that he can still answer.</summary>
public sealed class StaysAtHome : Component
{
    bool isAway;

    public override void OnUpdate()
    {
        bool rides = GM.Instance.gameState != GameState.Zoo;
        if (rides == isAway) return;
        isAway = rides;
        var group = Object.GetOrAdd<CanvasGroup>();
        (group.Alpha, group.BlocksRaycasts) = rides ? (0, false) : (1, true);
    }
}
