namespace Engine;

/// <summary>For what a list holds: a few rows in a wide window are enlarged until they fill it.</summary>
public sealed class Magnified : Component
{
    const float Largest = 2.2f, Step = 0.05f;

    internal float Scale { get; private set; } = 1;

    internal void Fit()
    {
        var (rows, room) = (Object.Get<LayoutGroup>()!, Object.Parent!.Rect.Size);
        Scale = 1;
        float largest = rows is Column { Narrowest: > 0 and var narrowest } ? MathF.Min(room.X / narrowest, Largest) : Largest;
        if (Canvas.Of(Object) is { IsWide: true })
            for (float scale = largest; scale > 1; scale -= Step)
                if (rows.WantedHeight(room.X / scale) * scale <= room.Y)
                {
                    Scale = scale;
                    break;
                }
        Object.LocalScale = new(Scale, Scale, 1);
        Object.Rect.SizeDelta = Object.Rect.SizeDelta with { X = room.X / Scale - room.X };
    }
}
