namespace Engine;

/// <summary>Lets a panel spring open when it is shown, and shrink before it closes.</summary>
public sealed class Entrance : Component
{
    const float OpenSeconds = 0.32f, ClearSeconds = 0.11f, VeilSeconds = 0.18f, ShutSeconds = 0.16f;
    const float Smallest = 0.6f, ShutSize = 0.85f;

    /// <summary>Seconds before it begins to open.</summary>
    public float Delay;

    /// <summary>For veils: they fade in and do not grow.</summary>
    public bool FadesOnly;

    /// <summary>For a panel in the middle of the window: it is enlarged where a wide window has room for that.</summary>
    public bool TakesRoom;

    float size = 1, room = 1;

    Action? afterwards;

    internal double OpensAt { get; private set; }

    /// <summary>The size and opacity of a panel that opens, this many seconds after it began.</summary>
    public static (float Size, float Alpha) Opening(float seconds) =>
        (Smallest + (1 - Smallest) * Easing.Back(seconds / OpenSeconds), Math.Clamp(seconds / ClearSeconds, 0, 1));

    public static (float Size, float Alpha) Shutting(float seconds)
    {
        float part = Easing.InOut(seconds / ShutSeconds);
        return (1 - (1 - ShutSize) * part, 1 - part);
    }

    public override void OnEnable()
    {
        OpensAt = Time.Real + Delay;
        Run(Open());
    }

    Steps Open()
    {
        for (float seconds = -Delay; seconds < OpenSeconds; seconds += Time.RealStep)
        {
            Show(FadesOnly ? (1, Easing.InOut(seconds / VeilSeconds)) : Opening(seconds));
            yield return NextFrame;
        }
        Show((1, 1));
    }

    /// <summary>Shrinks the panel and then calls "then". If the panel is switched off before it is done, "then" is called at once.</summary>
    public void Leave(Action? then = null)
    {
        StopRoutines();
        afterwards = then;
        Run(Shut());
    }

    public override void OnDisable() => Finish();

    void Finish()
    {
        var then = afterwards;
        afterwards = null;
        then?.Invoke();
    }

    Steps Shut()
    {
        for (float seconds = 0; seconds < ShutSeconds; seconds += Time.RealStep)
        {
            Show(Shutting(seconds));
            yield return NextFrame;
        }
        Show((1, 0));
        Finish();

        // The panel is still shown, so it was needed again in the meantime: it opens once more.
        yield return NextFrame;
        yield return All(Open());
    }

    void Show((float Size, float Alpha) now)
    {
        (size, room) = (now.Size, Room());
        if (!FadesOnly) Object.LocalScale = new(size * room);
        Object.GetOrAdd<CanvasGroup>().Alpha = now.Alpha;
    }

    /// <summary>Keeps the panel's size right when the window's shape or the panel's height changes.</summary>
    public override void OnUpdate()
    {
        if (!TakesRoom || Room() is var now && now == room) return;
        room = now;
        Object.LocalScale = new(size * room);
    }

    float Room()
    {
        const float largest = 1.35f, above = 70, below = 40;
        if (!TakesRoom || Canvas.Of(Object) is not { IsWide: true } canvas) return 1;
        return Math.Clamp((canvas.Object.Rect.Height - above - below) / Object.Rect.Height, 1, largest);
    }
}

public static class Entrances
{
    static readonly List<Entrance> below = [];

    extension(GameObject screen)
    {
        /// <summary>Closes a screen as it opened, and then destroys it or calls "then". Until that is done the screen takes no presses.</summary>
        public void Leave(Action? then = null)
        {
            below.Clear();
            screen.GetAll(below);
            then ??= screen.Destroy;
            // A screen can be told to close while it is still being opened. Nobody has seen it then, so there is nothing to animate.
            if (below is not [{ Running: true }, ..])
            {
                then();
                return;
            }
            var group = screen.GetOrAdd<CanvasGroup>();
            group.Hears = false;
            for (int i = 0; i < below.Count; i++) below[i].Leave(i > 0 ? null : () =>
            {
                // The screen may be shown again, and must take presses then.
                group.Hears = true;
                then();
            });
        }
    }
}
