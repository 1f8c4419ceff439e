/*
 * Opens the game for each scene, waits for the arrival in the zoo and then brings up one of the
 * developer's tools.
 */
namespace Trovano;

/// <summary>The console and its panels over the game, as F1 opens them.</summary>
sealed class ConsoleScenes : GameScenes
{
    /// <summary>
    /// A scene hands in only its action for the arrival; the 4 seconds are the same for all.
    /// </summary>
    void InTheZoo(Action then)
    {
        OpenGame();
        OnArrival(then);
        Seconds = 4;
    }

    [Scene] void AllOptions() => InTheZoo(static () => DeveloperConsole.Instance.Toggle());

    [Scene]
    void SearchForBoss() => InTheZoo(static () =>
    {
        DeveloperConsole.Instance.Toggle();
        DeveloperConsole.Instance.Search("boss");
    });

    [Scene] void BossPanel() => InTheZoo(BossMissionDebugUI.ShowBossMissionUI);
    [Scene] void CameraPanel() => InTheZoo(CameraDebugUI.ShowCameraDebugUI);
    [Scene] void FrameTime() => InTheZoo(static () => FPSDisplay.Shown = true);
}
