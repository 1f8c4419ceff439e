namespace Engine;

/// <summary>Fades or switches off everything on and below its object at once.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha = 1;

    /// <summary>While false, the controls below look and act switched off.</summary>
    public bool Interactable = true;

    /// <summary>While false, touches go through to what lies behind.</summary>
    public bool BlocksRaycasts = true;

    /// <summary>Does not ask the groups further up.</summary>
    public bool IgnoresParents;
}
