namespace Engine;

/// <summary>
/// For the content of a list in a wide window: a few rows are enlarged to fill it, and rows that just miss fitting are made a little smaller.
/// </summary>
public sealed class Magnified : Component
{
    const float Largest = 2.2f, Smallest = 0.96f, Step = 0.05f;

    internal float Scale { get; private set; } = 1;

    internal void Fit()
    {
        var room = Object.Parent!.Rect.Size;
        Scale = Canvas.Of(Object) is { IsWide: true } ? Fitting(Object.Get<LayoutGroup>()!, room) : 1;
        Object.LocalScale = new(Scale, Scale, 1);
        Object.Rect.SizeDelta = Object.Rect.SizeDelta with { X = room.X / Scale - room.X };
    }

    static float Fitting(LayoutGroup rows, Vector2 room)
    {
        float largest = rows is Column { Narrowest: > 0 and var narrowest } ? MathF.Min(room.X / narrowest, Largest) : Largest;
        for (float scale = largest; scale > 1; scale -= Step)
            if (Fits(scale)) return scale;
        return !Fits(1) && Fits(Smallest) ? Smallest : 1;

        bool Fits(float scale) => rows.WantedHeight(room.X / scale) * scale <= room.Y;
    }
}
