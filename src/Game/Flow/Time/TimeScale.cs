namespace Trovano;

/// <summary>How fast one feature wants time to go; whoever asked for it keeps it and may change it.</summary>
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
