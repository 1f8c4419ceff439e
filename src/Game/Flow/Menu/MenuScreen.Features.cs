/*
 * Rebuilds the features' tiles from HomeButtons in their order, then fits the grid and its panel
 * to the number of visible tiles.
 */
namespace Trovano;

/// <summary>Tiles of other features stand after those that are always there, and the panel grows with them.</summary>
public sealed partial class MenuScreen
{
    readonly List<HomeUI> features = [];

    void ShowFeatures()
    {
        foreach (var old in features) old.Object.DestroyNow();
        features.Clear();
        foreach (var button in HomeButtons.All.Where(static b => b.Place == HomePlace.Menu).OrderBy(static b => b.Order))
        {
            var tile = mainRoot.Add(HomeFaces.Tile(button)).Get<HomeUI>()!;
            features.Add(tile);
            tile.Refresh();
        }

        int tiles = 0;
        foreach (var tile in mainRoot.Children) tiles += tile.On ? 1 : 0;
        int rows = (tiles + 1) / 2;
        // Seven tiles make 4 rows and keep the full 206. Nine make 5 rows of 928 / 5 - 18 = 167.6,
        // and the panel is then exactly Tallest, 1090.
        float height = MathF.Min(TileHeight, (Tallest - Around + TileGap) / rows - TileGap);
        mainRoot.Get<Grid>()!.Cell = new(0, height);
        mainRoot.Parent!.Rect.SetSize(height: Around + rows * (height + TileGap) - TileGap);
    }
}
