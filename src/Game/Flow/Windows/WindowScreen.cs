using static Engine.Anchor;

namespace Trovano;

/// <summary>What a window shows. Its close button and the back key shut it.</summary>
public abstract class WindowScreen : Component
{
    public virtual void Close() => Object.Leave();

    /// <summary>A panel with a title and a close button, and the parts of this window on it.</summary>
    protected static GameObject Panel<T>(string title, Hue hue, float width, float height, Func<T, GameObject?[]> parts) where T : WindowScreen, new()
    {
        var root = Kit.Dialog(typeof(T).Name, "", hue, width, height).Term(title);
        var screen = root.Add<T>();
        root.Add<UIBack>(b => b.hideUIEvent.Add(screen, static s => s.Close()));
        root.Find("Panel")!.With(Kit.CloseButton().OnClick(screen, static s => s.Close())).With(parts(screen));
        return root;
    }
}
