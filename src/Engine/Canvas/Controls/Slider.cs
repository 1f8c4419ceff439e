/*
 * Turns a press, a drag or the left and right keys into a number between two bounds. All of them
 * end in the setter of Value, which clamps and rounds through SetSilently, moves the fill and the
 * knob, and only then tells the listeners, if the stored number has changed.
 */
namespace Engine;

/// <summary>A value set by dragging.</summary>
public sealed class Slider : Selectable, IInitialiseDrag, IDrag
{
    float value;

    public readonly ChangeList<float> Changed = new();
    public float Min, Max = 1;
    public bool WholeNumbers;

    /// <summary>Stretched inside its parent from the beginning to the current value.</summary>
    public UIRect? Fill;

    /// <summary>The knob, moved along its parent to the current value.</summary>
    public UIRect? Handle;

    public float Value
    {
        get => value;
        set
        {
            float before = this.value;
            SetSilently(value);
            if (this.value != before) Changed.Invoke(this.value);
        }
    }

    /// <summary>The value as a part of the whole range, from 0 to 1.</summary>
    public float Part
    {
        get => Max == Min ? 0 : (value - Min) / (Max - Min);
        set => Value = Min + (Max - Min) * value;
    }

    public void SetSilently(float newValue)
    {
        // Math.Clamp throws when its lower bound exceeds the upper one, so the two are put in
        // order in case Min is the larger.
        newValue = Math.Clamp(newValue, MathF.Min(Min, Max), MathF.Max(Min, Max));
        value = WholeNumbers ? MathF.Round(newValue) : newValue;
        Show();
    }

    void Show()
    {
        float part = Part;
        if (Fill.Alive) Fill.AnchorMax = new(part, Fill.AnchorMax.Y);
        if (!Handle.Alive) return;
        Handle.AnchorMin = new(part, Handle.AnchorMin.Y);
        Handle.AnchorMax = new(part, Handle.AnchorMax.Y);
    }

    public override bool StepsAside(bool right)
    {
        const float steps = 20;
        // From 0 to 1 a key moves the value by 0.05. At an end the clamp leaves it unchanged, and
        // no listener is called.
        Value += (WholeNumbers ? 1 : (Max - Min) / steps) * (right ? 1 : -1);
        return true;
    }

    public override void OnCreate() => Show();

    public void OnInitialiseDrag(PointerEvent e) => e.UsesDragThreshold = false;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        Follow(e);
    }

    public void OnDrag(PointerEvent e) => Follow(e);

    void Follow(PointerEvent e)
    {
        if (!Usable) return;
        // The anchors set in Show are parts of this parent's width, so the pointer is measured
        // along it too.
        var way = (Handle.Live ?? Fill.Live)?.Object.Parent?.Get<UIRect>() ?? Object.Rect;
        var at = way.ToLocal(e.Position) - way.Rect.Min;
        if (way.Width > 0) Part = Math.Clamp(at.X / way.Width, 0, 1);
    }
}
