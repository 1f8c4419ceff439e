namespace Trovano;

/// <summary>
/// The base class of a window. It closes by its close button, by the back key, and when the player leaves the zoo. A template builds it in
/// one of three forms: a panel over the game, or one of two full screens, a book for lists and a stage for a living model.
/// </summary>
public abstract class WindowScreen : Component
{
    public delegate GameObject?[] Parts<in T>(T screen);

    /// <summary>True while it disappears. If the window is opened again now, a new one is made.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>True if no other window is open over it. Something that comes late must not cover what the player looks at by now.</summary>
    protected bool IsOnTop => this.Alive && !IsClosing && UIBackController.Here?.Top?.Object == Object;

    /// <summary>For a window that is named after its content. A long title gets smaller letters.</summary>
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

    /// <summary>Called by the close button, the back key, or a press beside the window. Some windows do something else first.</summary>
    protected virtual void AskToClose() => Close();

    /// <summary>Closes all windows when the player changes places.</summary>
    public static void CloseAll()
    {
        var open = new List<WindowScreen>();
        Scene.GetAll(open);
        foreach (var window in open) window.Close();
    }

    /// <summary>Builds a panel with a title, a close button and the window's own parts.</summary>
    /// <param name="isWide">True if its list gets wider in a wide window.</param>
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

    /// <summary>
    /// Builds a full screen for lists and grids. The parts go onto its panel and begin 72 below its upper edge. <see cref="Pages.Footer"/>
    /// makes the footer.
    /// </summary>
    protected static GameObject Book<T>(string title, Hue hue, Purse[] purses, Parts<T> parts,
        Func<T, GameObject>? footer = null, bool grows = false, bool isWide = false)
        where T : WindowScreen, new()
    {
        var root = Pages.Book(typeof(T).Name, title, hue, purses, grows, isWide);
        var screen = Closable<T>(root, root.Find("Close")!);
        root.Find("Panel")!.With(parts(screen));
        return root.With(footer?.Invoke(screen));
    }

    /// <summary>Builds a full screen for one living model in a light. All parts are fastened to the lower edge, like the light.</summary>
    /// <param name="drawer">Covers the lower part, or stands beside the light in a wide window. See <see cref="Pages.Drawer"/>.</param>
    protected static GameObject Stage<T>(Hue hue, Purse[] purses, float lightAt, Parts<T> parts, Func<T, GameObject>? drawer = null)
        where T : WindowScreen, new()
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
