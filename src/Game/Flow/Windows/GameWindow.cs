namespace Trovano;

/// <summary>
/// A screen over the game, made from its template when it is first opened. There is at most one of each. It lies on the HUD, or on another
/// screen.
/// </summary>
public sealed class GameWindow(string template, Func<GameObject?>? on = null)
{
    GameObject? screen;

    /// <summary>Also set while the screen is hidden.</summary>
    public GameObject? Screen => screen.Live;

    public bool IsOpen => screen is { Alive: true, Shown: true } && !IsClosing;

    bool IsClosing => screen?.Get<WindowScreen>() is { IsClosing: true };

    public void Open()
    {
        if (!screen.Alive || IsClosing) screen = GamePrefabsLoader.LoadUiPrefabs(template, on?.Invoke());
        if (screen is null) Log.Error($"There is no window \"{template}\"");
        screen?.On = true;
    }

    /// <summary>Opens the window and returns its component, so that the caller can tell it what to show.</summary>
    public T? Open<T>() where T : Component
    {
        Open();
        return screen?.Get<T>();
    }

    public void Close()
    {
        if (screen.Live?.Get<WindowScreen>() is { } window) window.Close();
        else screen.Live?.Leave();
        screen = null;
    }

    /// <summary>For the queue of windows that are shown when the player arrives.</summary>
    public Steps OpenUntilClosed()
    {
        Open();
        while (IsOpen) yield return Waits.NextFrame;
    }
}
