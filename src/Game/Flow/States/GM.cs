namespace Trovano;

/// <summary>Knows where the player is, and leads from one place to another.</summary>
public sealed partial class GM : Singleton<GM>
{
    public GameState gameState = GameState.Zoo;
    public ActiveWorldState activeWorldState = ActiveWorldState.Normal;
    public float finalRunDist;
    public bool fromGameOpenMap, fromGameOpenEnclosure, godModeActive;

    public int PerDayTotalOpenGameCount { get; set; }
    public int StartGameTime { get; set; }

    public void Crash(float uiDelay, string reason) { }
    public void EndRun() { }
    public void Retry() { }
    public void TransitionGameToZoo(AnimalVariantMetaBase? animalToFocusOnArrival = null, bool startCruiseOnReturn = false,
        bool firstTimeAfterTutorial = false, bool openMapOnArrival = false, GameToZooTransitionReason reason = GameToZooTransitionReason.None) =>
        gameState = GameState.Zoo;
    public void TransitionGameToGame() { }
    public void TransitionZooToGame() => gameState = GameState.Game;
    public void TransitionMapToGame() => TransitionZooToGame();
    public bool TransitionToGame()
    {
        TransitionZooToGame();
        return true;
    }
    public void TransitionToNormalGame() { }
    public void TransitionZooToZoo(ZooAirshipType type, Action? action = null) => action?.Invoke();
    public void updateScore() { }
}
