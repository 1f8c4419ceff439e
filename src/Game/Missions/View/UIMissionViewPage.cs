namespace Trovano;

/// <summary>A card in the list of missions.</summary>
public abstract class UIMissionViewPage : Component
{
    /// <summary>The place of the card: first by its kind, then within its kind. The highest numbers come first.</summary>
    public abstract (int Kind, int Place) Order { get; }

    public UIMissionView missionView = null!;
    public int slotIdx = -1;

    public virtual void SetSelectState(bool enabled) { }
}
