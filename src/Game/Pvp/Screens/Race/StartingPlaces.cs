namespace Trovano;

/// <summary>The racers before the start: two by two, or all in one line where the window is wide. Each card is enlarged until it fills its place.</summary>
sealed class StartingPlaces : Component
{
    const float CardWidth = 326;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        var grid = Get<Grid>()!;
        (grid.Columns, grid.Rows) = Canvas.Of(Object) is { IsWide: true } ? (4, 1) : (2, 2);
        foreach (var place in Object.Children)
        {
            var card = place.Find("Card")!;
            float scale = place.Rect.Width / CardWidth;
            if (scale <= 0 || card.LocalScale.X == scale && card.Rect.Height * scale == place.Rect.Height) continue;
            card.Sized(CardWidth, place.Rect.Height / scale).LocalScale = new(scale);
        }
    }
}
