namespace Trovano;

/// <summary>Sits on a window that the back key closes. The event says what closing means for this window.</summary>
public sealed class UIBack : Component
{
    public readonly ClickList hideUIEvent = new();

    internal double ShownAt { get; private set; }

    public override void OnEnable()
    {
        ShownAt = Time.Real;
        if (UIBackController.Here is { } controller) controller.Push(this);
        else Run(PushLater());
    }

    /// <summary>Some windows are open before the manager of the back key exists.</summary>
    Steps PushLater()
    {
        while (UIBackController.Here is null) yield return NextFrame;
        UIBackController.Here.Push(this);
    }

    public override void OnDisable() => UIBackController.Here?.Pop(this);

    public void Hide() => hideUIEvent.Invoke();
}
