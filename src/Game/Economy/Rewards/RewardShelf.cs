namespace Trovano;

/// <summary>Cards of what can be had, three rows of them, or three columns where the sheet is wider than high.</summary>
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
