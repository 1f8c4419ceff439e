namespace Trovano;

/// <summary>The console and its panels, over the game as F1 opens them.</summary>
sealed class ConsoleScenes : Scenes
{
    void InTheZoo(Action then)
    {
        Camera.Enabled = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("visit").And<ZooVisit>(v => v.then = then));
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
