namespace Trovano;

/// <summary>Shows what will be on the photo: the square in the middle of the window stays clear, the rest is shaded.</summary>
public sealed class Viewfinder : Graphic
{
    const float Rim = 14, Corner = 30, Line = 4;

    static readonly Colour shade = Theme.Ink.WithAlpha(0.4f);

    public Viewfinder() => TakesTouches = false;

    protected override void Draw(Pen pen)
    {
        var window = pen.Window;
        float side = MathF.Min(window.Width, window.Height);
        var photo = window.Inner(Anchor.Centre, side, side);
        bool upright = window.Height > window.Width;
        var (width, height) = upright ? (side, (window.Height - side) / 2) : ((window.Width - side) / 2, side);
        pen.Plain(window.Inner(Anchor.TopLeft, width, height), shade);
        pen.Plain(window.Inner(Anchor.BottomRight, width, height), shade);
        pen.Frame(photo.Shrunk(Rim), Corner, Line, Colour.White.WithAlpha(0.8f));
    }
}
