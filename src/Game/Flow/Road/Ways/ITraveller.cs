namespace Trovano;

/// <summary>A feature that hears where the player goes, and declares only what concerns it. One line in <see cref="GM"/>'s news adds it.</summary>
interface ITraveller
{
    /// <summary>The player leaves the zoo.</summary>
    void OnTransitionZooToGame() { }

    /// <summary>A run is coming, before its world stands.</summary>
    void OnGameTransition() { }
    void OnGamePaused() { }
    void OnGameResumed() { }
    void OnGameRetry() { }
    void OnGameEnd() { }

    /// <summary>The player is in the zoo, or on another ship.</summary>
    void OnZooTransition() { }
}
