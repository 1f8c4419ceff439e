namespace Engine;

/// <summary>Shows how much of a list is seen and where, and moves it when it is dragged.</summary>
public sealed class Scrollbar : Selectable, IInitialiseDrag, IDrag
{
    const float SmallestHandle = 0.08f;

    float value = 1;

    public readonly ChangeList<float> Changed = new();

    /// <summary>The part that is dragged. It is stretched inside its parent to show which part of the list is seen.</summary>
    public UIRect? Handle;

    /// <summary>1 at the top, 0 at the bottom.</summary>
    public float Value
    {
        get => value;
        set => Show(value, Size);
    }

    /// <summary>The share of the list that is seen at once.</summary>
    public float Size { get; private set; } = 1;

    public void Show(float newValue, float size)
    {
        size = Math.Clamp(size, SmallestHandle, 1);
        newValue = Math.Clamp(newValue, 0, 1);
        if (newValue == value && size == Size) return;
        (value, Size) = (newValue, size);
        if (Handle.Alive)
        {
            float from = value * (1 - size);
            Handle.AnchorMin = new(Handle.AnchorMin.X, from);
            Handle.AnchorMax = new(Handle.AnchorMax.X, from + size);
        }
        Changed.Invoke(value);
    }

    public void OnInitialiseDrag(PointerEvent e) => e.UsesDragThreshold = false;

    public void OnDrag(PointerEvent e)
    {
        var way = Object.Rect;
        float free = way.Height * (1 - Size);
        if (!Usable || free <= 0) return;
        float moved = way.ToLocal(e.Position).Y - way.ToLocal(e.Position - e.Delta).Y;
        Value += moved / free;
    }
}
