namespace Trovano;

/// <summary>A line of the list of missions.</summary>
public abstract class UIMissionViewPage : Component
{
    /// <summary>Where a page of its kind stands, and among its like: the highest come first.</summary>
    public abstract (int Kind, int Place) Order { get; }

    public UIMissionView missionView = null!;
    public int slotIdx = -1;

    public virtual void SetSelectState(bool enabled) { }
}
