namespace Trovano;

/// <summary>A grid of cards with three rows, or with three columns if the sheet is wider than high.</summary>
sealed class RewardShelf : Component
{
    const int Cards = 3;

    public int Columns;

    public bool IsWide => Object.Rect.Width > Object.Rect.Height * 1.4f;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        var grid = Get<Grid>()!;
        (grid.Columns, grid.Rows) = IsWide ? (Cards, Columns) : (Columns, Cards);
    }
}
