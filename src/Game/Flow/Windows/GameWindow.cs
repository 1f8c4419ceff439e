namespace Trovano;

/// <summary>A screen over the game, made from its template when it is first opened. There is one of a kind at a time.</summary>
public sealed class GameWindow(string template)
{
    GameObject? screen;

    public bool IsOpen => screen is { Alive: true, Shown: true } && !IsClosing;

    bool IsClosing => screen?.Get<WindowScreen>() is { IsClosing: true };

    public void Open()
    {
        if (!screen.Alive || IsClosing) screen = GamePrefabsLoader.LoadUiPrefabs(template);
        screen?.On = true;
    }

    public void Close()
    {
        if (screen.Live?.Get<WindowScreen>() is { } window) window.Close();
        else screen.Live?.Leave();
        screen = null;
    }

    /// <summary>For the queue of windows that greet the player.</summary>
    public Steps OpenUntilClosed()
    {
        Open();
        while (IsOpen) yield return Waits.NextFrame;
    }

    /// <summary>The screen's own component, while the window is open: to tell it what to show.</summary>
    public T? Screen<T>() where T : Component => IsOpen ? screen!.Get<T>() : null;
}
