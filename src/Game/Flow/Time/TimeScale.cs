namespace Trovano;

/// <summary>How fast one feature wants game time to go. The feature keeps this object and may change it.</summary>
public sealed class TimeScale(float scale)
{
    public float Scale { get; private set; } = scale;

    public void ModifyScale(float scale)
    {
        if (Scale == scale) return;
        Scale = scale;
        TimeManager.Existing?.OnScaleModified(this);
    }
}
