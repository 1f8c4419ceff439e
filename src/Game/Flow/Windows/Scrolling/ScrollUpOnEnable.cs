namespace Trovano;

/// <summary>A list that glides up to its top when it opens, so that one sees there is more below.</summary>
public sealed class ScrollUpOnEnable : Component
{
    bool firstVisit = true;

    public ScrollView scrollRect = null!;

    /// <summary>Canvas units a second, and canvas units. A shorter list begins at its end.</summary>
    public float scrollForce = 1500, scrollDistance = 400;

    /// <summary>Only the first time.</summary>
    public bool scrollOnce;

    public override void OnEnable()
    {
        if (!firstVisit && scrollOnce) return;
        firstVisit = false;
        scrollRect.ShowFrom(scrollDistance);
        scrollRect.Velocity = new(0, -scrollForce);
    }
}
