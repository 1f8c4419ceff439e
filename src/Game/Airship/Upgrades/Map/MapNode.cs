namespace Trovano;

/// <summary>A level on the map.</summary>
public sealed class MapNode : Component
{
    public MapPath? path;
    public Text text = null!;
    public Panel backing = null!;
    public GameObject inset = null!, checkmark = null!;
    public Area area = Area.None;

    public UIRect Rect => Object.Rect;

    /// <summary>For a level that the airship has reached. The current one looks different.</summary>
    public void SetActive(bool isCurrentNode) =>
        Show(isCurrentNode ? Hue.Gold : Hue.Green, number: false, isNext: false, isPassed: !isCurrentNode, isOpen: true);

    /// <summary>For the next level, which can be bought. The lock lies on it.</summary>
    public void SetNext() => Show(Hue.Blue, number: false, isNext: true, isPassed: false, isOpen: false);

    public void SetInactive() => Show(Hue.Grey, number: true, isNext: false, isPassed: false, isOpen: false);

    void Show(Hue hue, bool number, bool isNext, bool isPassed, bool isOpen)
    {
        backing.Hue = hue;
        text.Object.On = number;
        inset.On = isNext;
        checkmark.On = isPassed;
        if (path.Live is { } way) (way.isOpen, way.leavesTheShip) = (isOpen, isNext);
    }

    public void PositionPath(Vector2 previous)
    {
        if (path.Live is { } way) (way.from, way.to) = (previous, Rect.AnchoredPosition);
    }
}
