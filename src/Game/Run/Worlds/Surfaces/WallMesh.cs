namespace Trovano;

/// <summary>
/// Builds the walls that stand in the middle of a piece: a plain top, and before the core, section by section, the props that the wall is
/// built of.
/// </summary>
sealed class WallMesh(SurfaceMap map, Place place)
{
    /// <summary>The length of a prop in metres, and how far behind it the core is.</summary>
    const float Stretch = 4, Behind = 0.6f;

    /// <summary>By how many metres the joints of a natural wall are out of line.</summary>
    const float Astray = 0.9f;

    readonly MeshBuilder builder = new() { Softness = 0, Grain = 0.015f };

    public MeshBuilder Make()
    {
        var props = new SurfaceProps(map, place, builder);
        AddTops();
        foreach (var (row, column) in SurfaceMesh.Sides)
            foreach (var run in map.Boxes((r, c) => map.Wall(r, c) is not null && map.Wall(r + row, c + column) is null))
                AddSide(props, map.Wall(run.Start, run.Left)!, run, new(column, 0, row));
        builder.Keep(CanBeSeen);
        props.Scatter(static surface => surface.Does == SurfaceEffect.Wall);
        return builder;
    }

    /// <summary>Whether a face can be seen. A third of all faces look down or into the wall.</summary>
    bool CanBeSeen(Vector3 at, Vector3 facing)
    {
        const float deep = 0.8f;
        return facing.Y > -0.7f * facing.Length()
            && !(IsWall(at.X - deep, at.Z) && IsWall(at.X + deep, at.Z) && IsWall(at.X, at.Z - deep) && IsWall(at.X, at.Z + deep));

        bool IsWall(float x, float z) => map.WallAt(x, z) is { } wall && at.Y < wall.Height - 0.05f;
    }

    void AddTops()
    {
        var tops = new Facets();
        for (int row = 0; row < map.Rows; row++)
            for (int column = 0; column < map.Columns; column++)
                if (map.Wall(row, column) is { } wall)
                    tops.AddShaded(SurfaceMesh.Slot(wall.Colours[0]), 0.94f + 0.12f * SurfaceMesh.Chance(row, column, 6),
                        Corner(wall, row, column), Corner(wall, row + 1, column), Corner(wall, row + 1, column + 1), Corner(wall, row, column + 1));
        builder.Add(tops, closed: false);

        Vector3 Corner(SurfacePlan wall, int row, int column)
        {
            var inward = Vector3.Zero;
            for (int i = 0; i < 4; i++)
                if (map.Wall(row - i / 2, column - i % 2) is not null) inward += new Vector3(0.5f - i % 2, 0, 0.5f - i / 2);
            return new Vector3(map.X(column), wall.Height, SurfaceMap.Z(row)) + Vector3.Clamp(2 * inward, -Vector3.One, Vector3.One) * Behind;
        }
    }

    /// <summary>Puts the props along one side. They are made a little longer or shorter, so that the last one ends where the wall ends.</summary>
    void AddSide(SurfaceProps props, SurfacePlan wall, CellBox run, Vector3 outward)
    {
        Vector3 near = new(map.X(run.Left), 0, SurfaceMap.Z(run.Start)), far = new(map.X(run.Right), 0, SurfaceMap.Z(run.End));
        Vector3 half = (far - near) / 2, middle = near + half + half * outward, reach = half * Vector3.Cross(outward, Vector3.UnitY);
        int stretches = Math.Max(1, (int)MathF.Round(2 * reach.Length() / Stretch));
        string[] kinds = outward.Z == 0 ? wall.Sides : wall.Ends ?? wall.Sides;
        var from = Joint(0);
        for (int i = 1; i <= stretches; i++)
        {
            var to = Joint(i);
            Vector3 along = (to - from) / Stretch, out_ = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, along)), at = (from + to) / 2;
            int kind = (int)(SurfaceMesh.Chance((int)at.Z, (int)at.X, 8) * 1000);
            props.Put(kinds[kind % kinds.Length], kind, new(out_.X, 0, out_.Z, 0, 0, 1, 0, 0, along.X, 0, along.Z, 0, at.X, 0, at.Z, 1));
            from = to;
        }

        Vector3 Joint(int i)
        {
            var at = middle + reach * (2f * i / stretches - 1);
            return at + new Vector3(Stray(at, 1), 0, Stray(at, 2)) * wall.Strays;
        }
    }

    /// <summary>How far a joint is out of line. It only depends on the place, so two sides that meet there agree.</summary>
    static float Stray(Vector3 at, int salt) => Astray * (SurfaceMesh.Chance((int)at.Z, (int)at.X, salt) - 0.5f);
}
