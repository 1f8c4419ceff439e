namespace Trovano;

/// <summary>The console as F1 opens it.</summary>
sealed class ConsoleScenes : Scenes
{
    [Scene] void AllOptions() => DeveloperConsole.Instance.Toggle();
}
