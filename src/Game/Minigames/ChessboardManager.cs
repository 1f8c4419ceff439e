/*
 * Takes the calls of a traveller and of mission counting without acting on them: each method body
 * is empty, so no call changes any state here.
 */
namespace Trovano;

public sealed class ChessboardManager : Singleton<ChessboardManager>, ITraveller
{
    public void UpdateMissionData(int value, bool save, string target, EventMissionType type) { }
    public void OnTransitionZooToGame() { }
    public void OnPickupCollected(Pickup pickup) { }
    public void OnGameTransition() { }
    public void OnZooTransition() { }
    public void OnGamePaused() { }
    public void OnGameResumed() { }
    public void OnGameRetry() { }
    public void OnGameEnd() { }
}
