namespace Trovano;

/// <summary>
/// What a window shows. Its close button and the back key shut it, and so does leaving the zoo. A template builds it as one of three:
/// a panel over the game, or one of the two full screens, a book of lists or a stage for something living.
/// </summary>
public abstract class WindowScreen : Component
{
    public delegate GameObject?[] Parts<in T>(T screen);

    /// <summary>On its way out. Whoever opens the window now gets a new one.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>Nothing was opened over it. An answer that comes late must not lie on what the player looks at by now.</summary>
    protected bool IsOnTop => this.Alive && !IsClosing && UIBackController.Here?.Top?.Object == Object;

    /// <summary>For a window that is called after what it shows. A long name shrinks.</summary>
    protected string Title
    {
        set
        {
            var ribbon = Object.Find("Panel/Title/Text")!.BestFit().Get<Text>()!;
            (ribbon.Term, ribbon.Value) = (null, value);
        }
    }

    public virtual void Close()
    {
        if (IsClosing) return;
        IsClosing = true;
        Object.Leave();
    }

    /// <summary>The close button, the back key or a press beside it. Some windows want something first.</summary>
    protected virtual void AskToClose() => Close();

    /// <summary>The player goes elsewhere.</summary>
    public static void CloseAll()
    {
        var open = new List<WindowScreen>();
        Scene.GetAll(open);
        foreach (var window in open) window.Close();
    }

    /// <summary>A panel with a title and a close button, and the parts of this window on it.</summary>
    /// <param name="isWide">Its list makes use of a wide window.</param>
    protected static GameObject Panel<T>(string title, Hue hue, float width, float height, Parts<T> parts, bool isWide = false) where T : WindowScreen, new()
    {
        var root = Kit.Dialog(typeof(T).Name, "", hue, width, height).Term(title);
        var panel = root.Find("Panel")!.With(Kit.CloseButton());
        var screen = Closable<T>(root, panel.Find("Close")!);
        root.Find("Veil")!.Add<ClosesBeside>();
        panel.With(parts(screen));
        if (isWide) panel.Add<OpensWide>(o => (o.Closed, o.List) = (new(width, height), panel.GetInChildren<ScrollView>(hidden: true)));
        return root;
    }

    /// <summary>A full screen for lists and grids. Parts go onto its cloth, from 72 below the upper edge on; the footer is <see cref="Pages.Footer"/>.</summary>
    protected static GameObject Book<T>(string title, Hue hue, Purse[] purses, Parts<T> parts, Func<T, GameObject>? footer = null, bool grows = false, bool isWide = false)
        where T : WindowScreen, new()
    {
        var root = Pages.Book(typeof(T).Name, title, hue, purses, grows, isWide);
        var screen = Closable<T>(root, root.Find("Close")!);
        root.Find("Panel")!.With(parts(screen));
        return root.With(footer?.Invoke(screen));
    }

    /// <summary>A full screen for one living thing in light. All parts are fastened to the lower edge, as the light is.</summary>
    /// <param name="drawer">Covers the lower part, or stands beside the light: <see cref="Pages.Drawer"/>.</param>
    protected static GameObject Stage<T>(Hue hue, Purse[] purses, float lightAt, Parts<T> parts, Func<T, GameObject>? drawer = null) where T : WindowScreen, new()
    {
        var root = Pages.Stage(typeof(T).Name, hue, purses, lightAt);
        var screen = Closable<T>(root, root.Find("Close")!);
        var stage = root.Find("Stage")!.With(parts(screen));
        if (drawer?.Invoke(screen) is not { } below) return root;
        stage.InWide(Anchor.Left, below.Rect.SizeDelta.Y - Pages.BehindDrawer, 1280);
        return root.With(below);
    }

    static T Closable<T>(GameObject root, GameObject button) where T : WindowScreen, new()
    {
        var screen = root.Add<T>();
        root.Add<UIBack>(b => b.hideUIEvent.Add(screen, static s => s.AskToClose()));
        button.OnClick(screen, static s => s.AskToClose());
        return screen;
    }
}
