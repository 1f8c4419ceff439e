namespace Trovano;

/// <summary>What a prepared save begins with.</summary>
sealed class StartScenes : Scenes
{
    [Scene] void Evening() => Begin("zoo");
    [Scene] void Late() => Begin("late");

    void Begin(string start)
    {
        Camera.Enabled = false;
        PreparedSaves.Begin(start);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("visit").And<ZooVisit>(static v => v.then = static () => { }));
        // Until the last of thirty pens has filled.
        Seconds = 50;
    }
}
