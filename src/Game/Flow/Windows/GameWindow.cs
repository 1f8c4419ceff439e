namespace Trovano;

/// <summary>A screen over the game, made from its template when it is first opened. There is one of a kind at a time.</summary>
public sealed class GameWindow(string template)
{
    GameObject? screen;

    public bool IsOpen => screen is { Alive: true, Shown: true };

    public void Open()
    {
        screen = screen.Live ?? GamePrefabsLoader.LoadUiPrefabs(template);
        screen?.On = true;
    }

    public void Close()
    {
        screen.Live?.Leave();
        screen = null;
    }

    /// <summary>For the queue of windows that greet the player.</summary>
    public Steps OpenUntilClosed()
    {
        Open();
        while (IsOpen) yield return Waits.NextFrame;
    }
}
