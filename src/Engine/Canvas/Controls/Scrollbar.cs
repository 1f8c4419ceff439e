namespace Engine;

/// <summary>Shows how much of a list is seen and where.</summary>
public sealed class Scrollbar : Component
{
    public readonly ChangeList<float> Changed = new();

    /// <summary>Stretched inside its parent over the part that is seen.</summary>
    public UIRect? Handle;

    public float Value { get; private set; } = 1;

    /// <summary>The share of the list that is seen at once.</summary>
    public float Size { get; private set; } = 1;

    public void Show(float value, float size)
    {
        size = Math.Clamp(size, 0.05f, 1);
        value = Math.Clamp(value, 0, 1);
        if (value == Value && size == Size) return;
        (Value, Size) = (value, size);
        if (Handle.Alive)
        {
            float from = value * (1 - size);
            Handle.AnchorMin = new(Handle.AnchorMin.X, from);
            Handle.AnchorMax = new(Handle.AnchorMax.X, from + size);
        }
        Changed.Invoke(value);
    }
}
