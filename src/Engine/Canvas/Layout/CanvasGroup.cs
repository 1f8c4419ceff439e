namespace Engine;

/// <summary>Fades or switches off its object and everything below that, all at once.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha = 1;

    bool interactable = true;

    /// <summary>While false, the controls below look and act switched off.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            if (Object is { Shown: true }) Selectable.RefreshAll(Object);
        }
    }

    /// <summary>While false, touches go through to what lies behind.</summary>
    public bool BlocksRaycasts = true;

    /// <summary>While false, presses are taken but nothing answers them. Unlike <see cref="Interactable"/>, nothing looks switched off.</summary>
    internal bool Hears = true;
}
