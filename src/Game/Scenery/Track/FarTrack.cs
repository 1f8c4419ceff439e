namespace Trovano;

/// <summary>
/// Continues the track beyond the last piece, until it disappears in the haze: with few faces and without colliders. Where a real
/// piece appears, its banks sink tile by tile.
/// </summary>
public sealed class FarTrack : Component
{
    const int Tiles = 7;
    const float GroundWidth = 32;

    FarTile[] left = [], right = [];
    MeshRenderer ground = null!;

    public static Mesh Side(string place, string zone, bool isUp) => Scenery.Wall(place, zone, isUp ? WallKind.Straight : WallKind.StraightLow, 0, far: true);

    public override void OnCreate()
    {
        (left, right) = (Row(side: 1), Row(side: -1));
        ground = Object.Add(new GameObject("ground")).Add<MeshRenderer>(static r => r.CastsShadow = false);
        ground.Mesh = Scenery.BareGround([new(0, -GroundWidth / 2, GroundWidth / 2), new(Tiles * WallTile.Length, -GroundWidth / 2, GroundWidth / 2)], 0);
    }

    public override void OnDestroy() => ground.Mesh?.Release();

    /// <summary>Twice as many tiles as can be seen, because those that sink cannot be used again before they are gone.</summary>
    FarTile[] Row(int side) => [.. Enumerable.Range(0, 2 * Tiles).Select(_ => Object.Add(FarTile.Build(side)).Get<FarTile>()!)];

    /// <summary>Called when the laid track ends at another place, or in another zone.</summary>
    public void Continue(string place, string zone, Skin skin, TrackEdge end, bool leftIsUp, bool rightIsUp)
    {
        Continue(left, new(Side(place, zone, leftIsUp), skin, new(end.Left, 0, end.Z)));
        Continue(right, new(Side(place, zone, rightIsUp), skin, new(end.Right, 0, end.Z)));
        ground.Skin = skin;
        ground.Position = new((end.Left + end.Right) / 2, 0, end.Z);
        ground.Object.LocalScale = new((end.Right - end.Left) / GroundWidth, 1, 1);
    }

    static void Continue(FarTile[] row, FarTile.Look first)
    {
        int start = (int)MathF.Floor(first.At.Z / WallTile.Length);
        for (int i = 0; i < row.Length; i++)
        {
            var tile = row[((start + i) % row.Length + row.Length) % row.Length];
            tile.Become(i < Tiles ? first with { At = first.At + new Vector3(0, 0, i * WallTile.Length) } : null);
        }
    }
}
