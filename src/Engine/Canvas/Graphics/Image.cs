namespace Engine;

public enum Filling : byte { Whole, FromLeft, FromRight, FromBottom, FromTop, Round }

/// <summary>Shows a sprite as large as its box allows. Without a sprite it shows nothing, but still takes touches.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite;

    /// <summary>Shows only a part of the picture, as bars and clocks do.</summary>
    public Filling Filling;
    public float FillAmount = 1;

    /// <summary>Fills the whole box even if that distorts the picture. For videos that were filmed in just that shape.</summary>
    public bool Stretched;

    /// <summary>How grey the picture is, from 0 to 1, for what is locked or switched off.</summary>
    public float Greyed;

    /// <summary>The colour of a solid shadow below a sign. Icons have one of their own.</summary>
    public Colour? Drop;

    protected internal override void Draw(Pen pen)
    {
        if (Sprite is null || FillAmount <= 0) return;
        var box = pen.Box;
        if (Filling is Filling.Whole or Filling.Round || FillAmount >= 1) { Draw(pen, Sprite); return; }
        float width = box.Width * FillAmount, height = box.Height * FillAmount;
        using (pen.Within(Filling switch
        {
            Filling.FromLeft => box with { Width = width },
            Filling.FromRight => box with { X = box.X + box.Width - width, Width = width },
            Filling.FromBottom => box with { Height = height },
            _ => box with { Y = box.Y + box.Height - height, Height = height },
        }, 0)) Draw(pen, Sprite);
    }

    void Draw(Pen pen, Sprite sprite)
    {
        float size = MathF.Min(pen.Box.Width, pen.Box.Height), round = Filling == Filling.Round ? FillAmount : 1;
        if (sprite.Texture is { } texture)
        {
            pen.Picture(texture, Stretched ? pen.Box : pen.Box.Inner(Anchor.Centre, size, size), tint: Colour, part: sprite.Part, greyed: Greyed, round: round);
            if (texture.AwaitedSince is { } since) DrawPlaceholder(pen, size, (float)(Time.Real - since));
            return;
        }
        if (Drop is { } drop && SignDrawing.Exists(sprite.Name)) pen.Sign(sprite.Name, pen.Box.Centre, size, Colour, drop, drop: 3);
        else pen.Icon(sprite.Name, pen.Box.Centre, size, Colour, Greyed, round: round);
    }

    /// <summary>A pale disc in place of a picture that is not ready yet. It appears only after a short wait.</summary>
    static void DrawPlaceholder(Pen pen, float size, float waited)
    {
        const float patience = 0.12f, rise = 0.25f, share = 0.62f;
        float opacity = 0.3f * Math.Clamp((waited - patience) / rise, 0, 1);
        if (opacity > 0) pen.Fill(pen.Box.Inner(Anchor.Centre, size * share, size * share), size, Colour.White.WithAlpha(opacity));
    }
}
