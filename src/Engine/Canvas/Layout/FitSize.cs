namespace Engine;

/// <summary>Makes its object as large as its text or its children need.</summary>
public sealed class FitSize : Component
{
    public bool Width, Height = true;

    /// <summary>For an object that no row or column places.</summary>
    internal void Fit()
    {
        var rect = Object.Rect;
        if (Width) rect.SetSize(width: Wanted.WidthInside(Object));
        if (Height) rect.SetSize(height: Wanted.HeightInside(Object, rect.Width));
    }

    /// <summary>Switched off, it leaves its object as large as it was: the row round it would move up.</summary>
    public override void OnDisable()
    {
        if (Enabled) return;
        var rect = Object.Rect;
        if (rect.IsGiven) rect.SizeDelta = new(Width ? rect.Width : rect.SizeDelta.X, Height ? rect.Height : rect.SizeDelta.Y);
    }
}
