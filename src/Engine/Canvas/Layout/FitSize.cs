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
}
