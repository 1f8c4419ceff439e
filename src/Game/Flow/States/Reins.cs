namespace Trovano;

/// <summary>
/// Decides who gets the touches: the rider or the interface. It is worked out anew in each frame instead of being switched on and off, so
/// that no way a ride may end can leave the interface without touches.
/// </summary>
static class Reins
{
    /// <summary>True while the player steers: a ride is going on, and no pause, photo, question or page has interrupted it.</summary>
    public static bool AreHeld => GM.InstanceExists() && Player.InstanceExists() && GM.Instance is var game && game.gameState switch
    {
        // The player already steers again during the countdown after a pause.
        GameState.Paused => game.IsCountingDown,
        GameState.Game => !game.Ride.IsOver && IsInTheSaddle(game, Player.Instance) && !IsInterrupted,
        _ => false,
    };

    static bool IsInTheSaddle(GM game, Player rider) => rider.state switch
    {
        PlayerState.riding or PlayerState.flying or PlayerState.landing => true,
        PlayerState.waitingForStart => rider.landingStarted,
        // For a moment after a fall the touches still go to the rider. Otherwise a player who is still steering would press the buttons that appear.
        PlayerState.crashed => rider.IsComingBack || game.Ride.HasJustFallen,
        _ => false,
    };

    static bool IsInterrupted => CameraTarget.Instance.state == CameraTargetState.selfie
        || TutorialController.Instance.activeState == eTutorialState.CharacterSelect
        || UIBackController.Here is { HasWindow: true };
}
