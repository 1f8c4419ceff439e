namespace Trovano;

/// <summary>
/// The racers before the start: two by two, or all in one line where the window is wide. Each card is enlarged until it fills its place, and the
/// racer until he fills his card.
/// </summary>
sealed class StartingPlaces : Component
{
    public const float Racer = 410, Plate = 60;

    /// <summary>
    /// The height of the card that fits the racer, and how much smaller or larger he may be on others. The largest hat and the widest horns just
    /// fit in.
    /// </summary>
    const float FittingCard = 460, Smallest = 0.9f, Largest = 1.24f;

    const float CardWidth = 326;

    /// <summary>Where the lower edge of the racer's picture is, so that his steed stands on the plate with the name.</summary>
    public static float RacerAt(float scale) => Plate + 8 - Film.GroundAt * Racer * scale;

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
            float height = place.Rect.Height / scale, enlarged = Math.Clamp(height / FittingCard, Smallest, Largest);
            card.Sized(CardWidth, height).LocalScale = new(scale);
            card.Find("Racer")!.At(Anchor.Bottom, 0, RacerAt(enlarged)).LocalScale = new(enlarged);
        }
    }
}
