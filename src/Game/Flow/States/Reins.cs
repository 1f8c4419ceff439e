namespace Trovano;

/// <summary>
/// Who gets the touches: the rider, or the interface. Nobody switches that on or off. It is asked anew in each frame, so whatever becomes of
/// a ride, no screen after it stays deaf.
/// </summary>
static class Reins
{
    /// <summary>Somebody rides, and neither a pause nor a photo, a question or a page has come between.</summary>
    public static bool AreHeld => GM.InstanceExists() && Player.InstanceExists() && GM.Instance is var game && game.gameState switch
    {
        // He takes them up again while the seconds are counted.
        GameState.Paused => game.IsCountingDown,
        GameState.Game => !game.Ride.IsOver && IsInTheSaddle(game, Player.Instance) && !IsInterrupted,
        _ => false,
    };

    static bool IsInTheSaddle(GM game, Player rider) => rider.state switch
    {
        PlayerState.riding or PlayerState.flying or PlayerState.landing => true,
        PlayerState.waitingForStart => rider.landingStarted,
        // Whoever still steers when he falls would press what comes up next.
        PlayerState.crashed => rider.IsComingBack || game.Ride.HasJustFallen,
        _ => false,
    };

    static bool IsInterrupted => CameraTarget.Instance.state == CameraTargetState.selfie
        || TutorialController.Instance.activeState == eTutorialState.CharacterSelect
        || UIBackController.Here is { HasWindow: true };
}
