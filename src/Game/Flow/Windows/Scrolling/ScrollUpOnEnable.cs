namespace Trovano;

/// <summary>When a list opens it scrolls up to its top, so that the player sees that there is more below.</summary>
public sealed class ScrollUpOnEnable : Component
{
    bool firstVisit = true;

    public ScrollView scrollRect = null!;

    /// <summary>The speed in canvas units a second, and the way in canvas units. A shorter list begins at its end.</summary>
    public float scrollForce = 1500, scrollDistance = 400;

    /// <summary>True if it does this only the first time.</summary>
    public bool scrollOnce;

    public override void OnEnable()
    {
        if (!firstVisit && scrollOnce) return;
        firstVisit = false;
        scrollRect.ShowFrom(scrollDistance);
        scrollRect.Velocity = new(0, -scrollForce);
    }
}
