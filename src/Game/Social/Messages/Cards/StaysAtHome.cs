namespace Trovano;

/// <summary>Whoever rides off without an answer finds the card again when he is back: nothing lies over the ride.</summary>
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
