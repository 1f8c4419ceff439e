namespace Game.Tests.Pvp;

/// <summary>Steers within the frame, as the bot does. From outside, the touches would come a frame late and the steed would swing.</summary>
[Order(-1000)]
sealed class Hand : Component
{
    public RidingFinger finger = new();

    public override void OnUpdate()
    {
        if (GM.Instance.gameState == GameState.Game) finger.Move();
    }
}
