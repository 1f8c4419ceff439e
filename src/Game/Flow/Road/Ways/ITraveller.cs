namespace Trovano;

/// <summary>
/// A feature that is told when the player changes places. It implements only the methods that it needs, and is added to the travellers in
/// <see cref="GM"/>.
/// </summary>
interface ITraveller
{
    /// <summary>The player leaves the zoo.</summary>
    void OnTransitionZooToGame() { }

    /// <summary>A run starts. Its world isn't built yet.</summary>
    void OnGameTransition() { }
    void OnGamePaused() { }
    void OnGameResumed() { }
    void OnGameRetry() { }
    void OnGameEnd() { }

    /// <summary>The player has arrived in the zoo, or on another airship.</summary>
    void OnZooTransition() { }
}
