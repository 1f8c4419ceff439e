/*
 * Moves the player between the zoo and a run by setting gameState, which other code reads; the
 * popup queue, for one, does not start while it is Game or Paused. StartGame picks the way by the
 * current state, and the ways from the map and through TransitionToGame end in
 * TransitionZooToGame.
 */
namespace Trovano;

/// <summary>The ways from one place to another.</summary>
public sealed partial class GM
{
    public void StartGame()
    {
        if (gameState == GameState.Zoo) TransitionZooToGame();
        else TransitionGameToGame();
    }

    public void Pause() { }
    public void Resume(bool isTransition) { }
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
    /// <summary>
    /// Runs the action before it returns and leaves gameState as it is. Without an action nothing
    /// happens.
    /// </summary>
    public void TransitionZooToZoo(ZooAirshipType type, Action? action = null) => action?.Invoke();
    public Steps ZooToZooCoroutine(ZooAirshipType type, ZooTransitionReason reason, Action? action = null) { yield break; }
}
