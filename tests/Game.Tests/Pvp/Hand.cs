namespace Game.Tests.Pvp;

/// <summary>Rides within the frame, as the bot does: moved from outside, its finger comes a frame late and shakes the steed.</summary>
[Order(-1000)]
sealed class Hand : Component
{
    public RidingFinger finger = new();

    public override void OnUpdate()
    {
        if (GM.Instance.gameState == GameState.Game) finger.Move();
    }
}
