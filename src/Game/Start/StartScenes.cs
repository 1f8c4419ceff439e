namespace Trovano;

/// <summary>The zoo that some of the prepared saves begin with.</summary>
sealed class StartScenes : GameScenes
{
    [Scene] void Evening() => Begin("zoo");
    [Scene] void Late() => Begin("late");

    void Begin(string start)
    {
        PreparedSaves.Begin(start);
        OpenGame();
        OnArrival(static () => { });
        // Long enough for all thirty pens to fill.
        Seconds = 50;
    }
}
