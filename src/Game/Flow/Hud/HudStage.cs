namespace Trovano;

/// <summary>Shows and hides the screens of the HUD when its animator changes its state.</summary>
[Order(80)]
public sealed class HudStage : Component
{
    readonly List<HudScreen> screens = [];
    Animator? animator;
    string? state;

    public override void OnCreate()
    {
        animator = Get<Animator>();
        Object.GetAll(screens, hidden: true);
        foreach (var screen in screens) screen.Object.On = false;
    }

    public override void OnAfterUpdate()
    {
        string? now = animator?.State().Name;
        if (now == state) return;
        state = now;
        foreach (var screen in screens)
            if (screen.Alive) Show(screen, Array.IndexOf(screen.ShownIn, now) >= 0);
    }

    // A screen that leaves is animated first. If the new state shows it again before that ends, it stays.
    void Show(HudScreen screen, bool on)
    {
        if (on) screen.Object.On = true;
        else if (screen.Object.On) screen.Object.Leave(() => screen.Object.On = Array.IndexOf(screen.ShownIn, state) >= 0);
    }
}
