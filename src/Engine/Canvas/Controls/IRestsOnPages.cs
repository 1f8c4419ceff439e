namespace Engine;

/// <summary>A component beside a scroll view that always stops at a whole page.</summary>
public interface IRestsOnPages
{
    /// <summary>Turns by this many pages: 1 is the next one to the right, or above.</summary>
    void Turn(int by);

    /// <summary>Scrolls to the page that this object is on.</summary>
    void ComeTo(GameObject one);
}
