namespace Trovano;

/// <summary>What a prepared save begins with.</summary>
sealed class StartScenes : GameScenes
{
    [Scene] void Evening() => Begin("zoo");
    [Scene] void Late() => Begin("late");

    void Begin(string start)
    {
        PreparedSaves.Begin(start);
        OpenGame();
        OnArrival(static () => { });
        // Until the last of thirty pens has filled.
        Seconds = 50;
    }
}
