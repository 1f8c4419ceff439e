namespace Engine;

public enum Filling : byte { Whole, FromLeft, FromRight, FromBottom, FromTop, Round }

/// <summary>Shows a sprite as large as its box allows. Without one it draws nothing and still takes touches.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite;

    /// <summary>Shows only a part of the picture, as bars and clocks do.</summary>
    public Filling Filling;
    public float FillAmount = 1;

    /// <summary>0 to 1 towards grey, for what is locked or switched off.</summary>
    public float Greyed;
}
