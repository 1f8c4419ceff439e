namespace Engine;

/// <summary>Lets a panel spring open whenever it is shown, and shut before it goes.</summary>
public sealed class Entrance : Component
{
    const float OpenSeconds = 0.32f, ClearSeconds = 0.11f, VeilSeconds = 0.18f, ShutSeconds = 0.16f;
    const float Smallest = 0.6f, ShutSize = 0.85f;

    /// <summary>Waits so long before it begins.</summary>
    public float Delay;

    /// <summary>For veils: appears without growing.</summary>
    public bool FadesOnly;

    /// <summary>For a panel in the middle of the window: one that is wide has room for a larger one.</summary>
    public bool TakesRoom;

    float size = 1, room = 1;

    Action? afterwards;

    /// <summary>Size and opacity at a time since the beginning.</summary>
    public static (float Size, float Alpha) Opening(float seconds) =>
        (Smallest + (1 - Smallest) * Easing.Back(seconds / OpenSeconds), Math.Clamp(seconds / ClearSeconds, 0, 1));

    public static (float Size, float Alpha) Shutting(float seconds)
    {
        float part = Easing.InOut(seconds / ShutSeconds);
        return (1 - (1 - ShutSize) * part, 1 - part);
    }

    public override void OnEnable() => Run(Open());

    Steps Open()
    {
        for (float seconds = -Delay; seconds < OpenSeconds; seconds += Time.RealStep)
        {
            Show(FadesOnly ? (1, Easing.InOut(seconds / VeilSeconds)) : Opening(seconds));
            yield return NextFrame;
        }
        Show((1, 1));
    }

    /// <summary>Shuts, and then does what is asked; at once if it is switched off before: in a long frame the page below may be quicker.</summary>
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

        // Still here: it was wanted back in the meantime.
        yield return NextFrame;
        yield return All(Open());
    }

    void Show((float Size, float Alpha) now)
    {
        (size, room) = (now.Size, Room());
        if (!FadesOnly) Object.LocalScale = new(size * room);
        Object.GetOrAdd<CanvasGroup>().Alpha = now.Alpha;
    }

    /// <summary>The window may get another shape, and the panel another height.</summary>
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
        /// <summary>Shuts a screen the way it opened and destroys it, or does something else instead. Until then it hears no second press.</summary>
        public void Leave(Action? then = null)
        {
            below.Clear();
            screen.GetAll(below);
            then ??= screen.Destroy;
            // Nobody has seen it yet: a window may be told to close while it is being opened.
            if (below is not [{ Running: true }, ..])
            {
                then();
                return;
            }
            var group = screen.GetOrAdd<CanvasGroup>();
            group.Hears = false;
            for (int i = 0; i < below.Count; i++) below[i].Leave(i > 0 ? null : () =>
            {
                // When it comes again, nothing on it may be deaf.
                group.Hears = true;
                then();
            });
        }
    }
}
