namespace Trovano;

/// <summary>
/// The track goes on beyond the last piece that was laid: without anything to bump into and with few faces, until the haze
/// has it. Real pieces take its place one after another.
/// </summary>
public sealed class FarTrack : Component
{
    const int Tiles = 9;
    const float GroundWidth = 32;

    readonly record struct Look(string Place, string Zone, bool IsUp, int Phase);

    static readonly Func<Look, Mesh> sides = Memo.Of<Look, Mesh>(Join);
    static readonly Func<Look, Mesh> grounds = Memo.Of<Look, Mesh>(static look => Scenery.Ground(
        look.Place, look.Zone, [new(0, -GroundWidth / 2, GroundWidth / 2), new(Tiles * WallTile.Length, -GroundWidth / 2, GroundWidth / 2)], look.Phase, far: true));

    MeshRenderer left = null!, right = null!, ground = null!;

    public override void OnCreate() => (left, right, ground) = (Part("left"), Part("right"), Part("ground"));

    MeshRenderer Part(string name) => Object.Add(new GameObject(name)).Add<MeshRenderer>(r => r.CastsShadow = false);

    /// <summary>Tells where the laid track ends, and how.</summary>
    public void Continue(string place, string zone, TrackEdge end, bool leftIsUp, bool rightIsUp, Skin? land = null)
    {
        Object.Position = new(0, 0, end.Z);
        // What stands in the distance stays where it is while its beginning moves on from tile to tile.
        int phase = (int)MathF.Floor(end.Z / WallTile.Length) % Scenery.WallVariants;
        if (phase < 0) phase += Scenery.WallVariants;
        var skin = land ?? Scenery.Skin(place, zone, Paint.Land);
        (left.Mesh, right.Mesh, ground.Mesh) = (sides(new(place, zone, leftIsUp, phase)), sides(new(place, zone, rightIsUp, phase)), grounds(new(place, zone, true, 0)));
        (left.Skin, right.Skin, ground.Skin) = (skin, skin, skin);
        left.LocalPosition = new(end.Left, 0, 0);
        right.LocalPosition = new(end.Right, 0, 0);
        right.Object.LocalScale = new(-1, 1, 1);
        ground.LocalPosition = new((end.Left + end.Right) / 2, 0, 0);
        ground.Object.LocalScale = new((end.Right - end.Left) / GroundWidth, 1, 1);
    }

    static Mesh Join(Look look)
    {
        var joiner = new MeshJoiner();
        var kind = look.IsUp ? WallKind.Straight : WallKind.StraightLow;
        for (int i = 0; i < Tiles; i++)
            joiner.Add(Scenery.Wall(look.Place, look.Zone, kind, i + look.Phase, far: true), Matrix4x4.CreateTranslation(0, 0, i * WallTile.Length), Colour.White);
        return joiner.Take($"{look.Place} {look.Zone} far track");
    }
}
