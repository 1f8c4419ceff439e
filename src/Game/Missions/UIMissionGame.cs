/*
 * Answers calls about the mission panel without any effect: its methods are empty and isShown is
 * always false.
 */
namespace Trovano;

/// <summary>The mission panel of a run.</summary>
public sealed class UIMissionGame : Component
{
    public bool isShown => false;

    public void Show(bool isPaused) { }
    public void Hide() { }
    public void HideNowTryTo() { }
    public void ShowNowTryTo() { }
    public void OnZooTransition() { }
    public void OnGameTransition() { }
}
