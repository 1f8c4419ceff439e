namespace Engine;

/// <summary>Makes its object as large as its text or its children need.</summary>
public sealed class FitSize : Component
{
    public bool Width, Height = true;

    /// <summary>Used only if no row, column or grid places the object: those ask for the size themselves.</summary>
    internal void Fit()
    {
        var rect = Object.Rect;
        if (Width) rect.SetSize(width: Wanted.WidthInside(Object));
        if (Height) rect.SetSize(height: Wanted.HeightInside(Object, rect.Width));
    }

    /// <summary>When only this component is switched off, the object keeps its size. Otherwise the row round it would close up.</summary>
    public override void OnDisable()
    {
        if (Enabled) return;
        var rect = Object.Rect;
        if (rect.IsGiven) rect.SizeDelta = new(Width ? rect.Width : rect.SizeDelta.X, Height ? rect.Height : rect.SizeDelta.Y);
    }
}
