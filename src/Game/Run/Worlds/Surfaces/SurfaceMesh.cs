namespace Trovano;

/// <summary>
/// Makes the ground of a piece with painted surfaces: one mesh, which is lower where surfaces are sunk, with their sides in between.
/// </summary>
sealed class SurfaceMesh(SurfaceMap map, Place place, int variant)
{
    const int UnderTheBank = 2;
    const float RimWidth = 0.55f, RimHeight = 0.05f;

    /// <summary>Every deadly drop is dark with a bright rim, in every world, so that the player knows it.</summary>
    const float ShadeAtTheRim = 0.82f, ShadeInTheDepth = 0.58f;

    readonly MeshBuilder builder = new() { Softness = 0, Grain = 0.015f };
    readonly Facets facets = new(), soil = new(), water = new();
    readonly CellBox[] walls = [.. map.Boxes((row, column) => map.Wall(row, column) is not null)];

    public MeshBuilder Make()
    {
        for (int row = 0; row < map.Rows; row++)
            for (int column = -UnderTheBank; column < map.Columns + UnderTheBank; column++)
                AddCell(row, column);
        builder.Add(soil, closed: false);
        foreach (ref var corner in builder.Corners) (corner.Slot, corner.Light) = ((int)ToneAt(corner.Position), LightAt(corner.Position));
        var props = new SurfaceProps(map, place, builder);
        if (map.Drop is { IsOpenAir: true } air && !map.IsEmpty) AddDepth(air, props);
        builder.Add(facets, closed: false);
        builder.Binding = Waters.Waves;
        builder.Add(water, closed: false);
        builder.Binding = static _ => Joint.Root;
        AddRails(props);
        props.Scatter(static surface => surface is { Does: not SurfaceEffect.Wall, IsOpenAir: false });
        return builder;
    }

    void AddCell(int row, int column)
    {
        var below = map.Below(row, column);
        if (below is null)
        {
            AddSoil(row, column);
            return;
        }
        if (!below.IsOpenAir && below.Slats == 1)
            AddTop(below, row, column, Slot(below.Colours[0]), 0.94f + 0.12f * Ripple.At(column * 0.5f + variant, row * 0.8f));
        else if (!below.IsOpenAir) AddSlats(below, row, column);
        foreach (var side in Sides) AddSide(below, row, column, side);
        if (map.Surface(row, column) is { IsBridge: true } bridge) AddBridge(bridge, row, column);
    }

    /// <summary>
    /// Plain ground. Before a wall it is made of smaller parts, because the foot of the wall darkens it. Along the road all cells of a row
    /// have the same number of parts, or there would be gaps on hills.
    /// </summary>
    void AddSoil(int row, int column)
    {
        int along = walls.Any(wall => row >= wall.Start - 1 && row <= wall.End) ? 2 : 1,
            across = along > 1 && walls.Any(wall => column >= wall.Left - 1 && column <= wall.Right) ? 2 : 1;
        Vector3 left = Corner(row, column), farLeft = Corner(row + 1, column), right = Corner(row, column + 1), farRight = Corner(row + 1, column + 1);
        for (int z = 0; z < along; z++)
            for (int x = 0; x < across; x++)
                soil.Add((int)LandColour.Ground, At(x, z), At(x, z + 1), At(x + 1, z + 1), At(x + 1, z));

        Vector3 At(float x, float z) => Vector3.Lerp(Vector3.Lerp(left, right, x / across), Vector3.Lerp(farLeft, farRight, x / across), z / along);
    }

    // ---- places

    internal static readonly (int Row, int Column)[] Sides = [(0, -1), (0, 1), (-1, 0), (1, 0)];

    internal static float Chance(int row, int column, int salt) => Ripple.At(row + salt * 101, column + salt * 37);

    /// <summary>Where a corner of the drawing's grid lies in the landscape. Surfaces have ragged edges, so it may be moved a little.</summary>
    Vector3 Corner(int row, int column)
    {
        var at = new Vector3(map.X(column), 0, SurfaceMap.Z(row));
        if (row <= 0 || row >= map.Rows) return at;
        float strays = 1;
        bool isEdge = false;
        char first = Kind(row, column);
        for (int i = 0; i < 4; i++)
        {
            int r = row - i / 2, c = column - i % 2;
            isEdge |= Kind(r, c) != first;
            if (map.Surface(r, c) is { } surface) strays = MathF.Min(strays, surface.Strays);
        }
        return at
            + new Vector3((Chance(row, column, 1) - 0.5f) * 1.5f, 0, (Chance(row, column, 2) - 0.5f) * 2.6f) * (isEdge ? strays : MathF.Min(strays, 0.8f));

        char Kind(int r, int c) => map.At(r, c) is SurfaceMap.Bank ? SurfaceMap.Ground : map.At(r, c);
    }

    /// <summary>The direction from a corner into the surface beside it. Zero if the surface lies all round it.</summary>
    Vector3 Inward(SurfacePlan surface, int row, int column)
    {
        var way = Vector3.Zero;
        for (int i = 0; i < 4; i++)
            if (map.Below(row - i / 2, column - i % 2) == surface) way += new Vector3(0.5f - i % 2, 0, 0.5f - i / 2);
        return way.LengthSquared() < 0.01f ? Vector3.Zero : Vector3.Normalize(way);
    }

    /// <summary>A point on the side of a sunk surface, from 0 at the edge to 1 at the bottom.</summary>
    Vector3 OnSide(SurfacePlan surface, int row, int column, float share)
    {
        float slope = MathF.Min(-surface.Height * 0.13f, 1.5f) * (surface.Strays == 0 ? 0.25f : 0.6f + 0.8f * Chance(row, column, 3 + (int)(share * 5)));
        return Corner(row, column) + Inward(surface, row, column) * (slope * share) + new Vector3(0, surface.Height * share, 0);
    }

    // ---- faces

    void AddTop(SurfacePlan surface, int row, int column, int slot, float shade)
    {
        Vector3 At(int r, int c) => OnSide(surface, r, c, 1);
        bool isWater = slot == (int)LandColour.Water && surface.Does != SurfaceEffect.Ice;
        (isWater ? water : facets).AddShaded(slot, shade, At(row, column), At(row + 1, column), At(row + 1, column + 1), At(row, column + 1));
    }

    void AddSide(SurfacePlan surface, int row, int column, (int Row, int Column) side)
    {
        if (map.Below(row + side.Row, column + side.Column) is { } beyond && beyond.Height == surface.Height) return;
        var (from, to) = Edge(row, column, side);
        var outward = new Vector3(side.Column, 0, side.Row);
        if (surface.IsOpenAir)
        {
            Vector3 down = new(0, -surface.Thick, 0), near = Corner(from.Row, from.Column), next = Corner(to.Row, to.Column);
            AddFacing(-outward, Slot(surface.Colours[1]), 1, near, next, next + down, near + down);
        }
        int bands = surface.IsOpenAir ? 0 : surface.Colours.Length - 1;
        for (int band = 0; surface.Height != 0 && band < bands; band++)
        {
            float upper = MathF.Pow(band / (float)bands, 1.6f), lower = MathF.Pow((band + 1f) / bands, 1.6f);
            float dark = surface.Does == SurfaceEffect.Drop ? float.Lerp(ShadeAtTheRim, ShadeInTheDepth, band / MathF.Max(1, bands - 1)) : 1;
            AddFacing(-outward, Slot(surface.Colours[band + 1]), dark * (0.92f + 0.16f * Chance(row + band, column, 9)),
                OnSide(surface, from.Row, from.Column, upper), OnSide(surface, to.Row, to.Column, upper),
                OnSide(surface, to.Row, to.Column, lower), OnSide(surface, from.Row, from.Column, lower));
        }
        if (surface.Rim is null || map.Surface(row, column) is { IsBridge: true }) return;
        Vector3 lift = new(0, RimHeight, 0), a = Corner(from.Row, from.Column) + lift, b = Corner(to.Row, to.Column) + lift;
        AddFacing(Vector3.UnitY, Slot(surface.Rim), 1, a, b, b - Outside(to), a - Outside(from));

        Vector3 Outside((int Row, int Column) corner) =>
            Inward(surface, corner.Row, corner.Column) * (RimWidth * (0.6f + 0.8f * Chance(corner.Row, corner.Column, 5)));
    }

    static ((int Row, int Column) From, (int Row, int Column) To) Edge(int row, int column, (int Row, int Column) side) => side switch
    {
        (0, -1) => ((row, column), (row + 1, column)),
        (0, 1) => ((row, column + 1), (row + 1, column + 1)),
        (-1, 0) => ((row, column), (row, column + 1)),
        _ => ((row + 1, column), (row + 1, column + 1)),
    };

    void AddFacing(Vector3 way, int slot, float shade, Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        if (Vector3.Dot(Vector3.Cross(c - a, d - b), way) < 0) (b, d) = (d, b);
        facets.AddShaded(slot, shade, a, b, c, d);
    }

    /// <summary>
    /// The bottom that is seen through holes in the ground. It is three times as wide and long as the holes, because the camera looks down
    /// at an angle, and of one colour, so that its edge is not seen. The clouds lie at this depth too.
    /// </summary>
    void AddDepth(SurfacePlan air, SurfaceProps props)
    {
        const int beside = 24, ahead = 40, rows = 4, columns = 8;
        for (int row = 0; row < map.Rows + ahead; row += rows)
            for (int column = -beside; column < map.Columns + beside; column += columns)
            {
                float left = map.X(column), right = map.X(column + columns), near = SurfaceMap.Z(row), far = SurfaceMap.Z(row + rows);
                facets.AddShaded(Slot(air.Colours[0]), ShadeInTheDepth + 0.1f, new(left, air.Height, near),
                    new(left, air.Height, far), new(right, air.Height, far), new(right, air.Height, near));
                if (row < map.Rows) props.Scatter(air, row, column);
            }
    }

    void AddBridge(SurfacePlan bridge, int row, int column)
    {
        AddSlats(bridge, row, column);
        var down = new Vector3(0, -bridge.Thick, 0);
        foreach (var side in Sides)
        {
            if (map.Surface(row + side.Row, column + side.Column) is not { Does: SurfaceEffect.Drop }) continue;
            var (from, to) = Edge(row, column, side);
            Vector3 a = Corner(from.Row, from.Column), b = Corner(to.Row, to.Column);
            AddFacing(new(side.Column, 0, side.Row), Slot(bridge.Colours[^1]), 0.9f, a, b, b + down, a + down);
        }
    }

    void AddSlats(SurfacePlan bridge, int row, int column)
    {
        if (bridge.Riser > 0)
        {
            AddSteps(bridge, row, column);
            return;
        }
        Vector3 left = Corner(row, column), right = Corner(row, column + 1), farLeft = Corner(row + 1, column), farRight = Corner(row + 1, column + 1);
        for (int slat = 0; slat < bridge.Slats; slat++)
        {
            float from = slat / (float)bridge.Slats, to = (slat + 1f) / bridge.Slats;
            float shade = (bridge.Slats == 1 ? (row + column) % 2 == 0 : slat % 2 == 0) ? 1.05f : bridge.Slats == 1 ? 0.95f : 0.82f;
            int colour = bridge.IsBridge ? 0 : slat % 2 * (bridge.Colours.Length - 1);
            facets.AddShaded(Slot(bridge.Colours[colour]), shade * (0.97f + 0.06f * Chance(row * 8 + slat, 1, 7)),
                Vector3.Lerp(left, farLeft, from), Vector3.Lerp(left, farLeft, to), Vector3.Lerp(right, farRight, to), Vector3.Lerp(right, farRight, from));
        }
    }

    /// <summary>
    /// The steps of a stair. Each is as high as the road climbs over its length. Where the road goes down no fronts can be seen, only the
    /// edge of each step.
    /// </summary>
    void AddSteps(SurfacePlan stairs, int row, int column)
    {
        const float edge = 0.2f;
        Vector3 left = Corner(row, column), right = Corner(row, column + 1), farLeft = Corner(row + 1, column), farRight = Corner(row + 1, column + 1);
        int top = Slot(stairs.Colours[0]), front = Slot(stairs.Colours[^1]);
        bool falls = map.Falls(row);
        var up = new Vector3(0, stairs.Riser, 0);
        for (int step = 0; step < stairs.Slats; step++)
        {
            float from = step / (float)stairs.Slats, to = (step + 1f) / stairs.Slats;
            float worn = 0.98f + 0.06f * Chance(row * 8 + step, column, 7);
            Vector3 nearLeft = Vector3.Lerp(left, farLeft, from), nearRight = Vector3.Lerp(right, farRight, from),
                backLeft = Vector3.Lerp(left, farLeft, to), backRight = Vector3.Lerp(right, farRight, to);
            if (falls)
            {
                Vector3 endLeft = Vector3.Lerp(backLeft, nearLeft, edge), endRight = Vector3.Lerp(backRight, nearRight, edge);
                facets.AddShaded(top, worn, nearLeft, endLeft, endRight, nearRight);
                facets.AddShaded(front, 0.8f, endLeft, backLeft, backRight, endRight);
                continue;
            }
            facets.AddShaded(front, 0.84f, nearLeft, nearLeft + up, nearRight + up, nearRight);
            facets.AddShaded(top, worn, nearLeft + up, backLeft, backRight, nearRight + up);
        }
    }

    /// <summary>Puts rails along the edges of bridges.</summary>
    void AddRails(SurfaceProps props)
    {
        for (int row = 0; row < map.Rows; row++)
            for (int column = 0; column < map.Columns; column++)
                foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                    if (map.Surface(row, column) is { Rail: { } rail } && map.Surface(row, column + side) is { Does: SurfaceEffect.Drop })
                        props.Put(rail, row + column,
                            Matrix4x4.CreateTranslation((Corner(row, column + Math.Max(0, side)) + Corner(row + 1, column + Math.Max(0, side))) / 2));
    }

    // ---- colours

    internal static int Slot(string colour) => Array.IndexOf(PaintNames.Of(Paint.Land), colour) is >= 0 and var slot
        ? slot : throw new FormatException($"no land colour \"{colour}\"{Nearest.Question(colour, PaintNames.Of(Paint.Land))}");

    /// <summary>
    /// The colour of plain ground. As in other pieces it has two tones and a worn trail. Towards both ends the tones fade, so that they fit
    /// the next piece.
    /// </summary>
    LandColour ToneAt(Vector3 at)
    {
        float aside = MathF.Abs(at.X), inside = Math.Clamp(MathF.Min(at.Z, SurfaceMap.Z(map.Rows) - at.Z) / 8, 0, 1);
        if (aside is > 1.3f and < 4.7f) return LandColour.GroundLight;
        float tone = inside * (Ripple.At(at.X * 0.16f + variant * 3.7f, at.Z * 0.13f) - 0.5f);
        return aside < 6 ? LandColour.Ground : tone > 0.16f ? LandColour.GroundLight : tone < -0.2f ? LandColour.GroundDark : LandColour.Ground;
    }

    /// <summary>How much light from the sky reaches the ground: less at the foot of a wall.</summary>
    float LightAt(Vector3 at)
    {
        const float atTheFoot = 0.45f, reach = 2.6f;
        float nearest = reach;
        foreach (var wall in walls)
        {
            Vector3 near = new(map.X(wall.Left), 0, SurfaceMap.Z(wall.Start)), far = new(map.X(wall.Right), 0, SurfaceMap.Z(wall.End));
            nearest = MathF.Min(nearest, Vector3.Distance(at, Vector3.Clamp(at, near, far)));
        }
        return float.Lerp(atTheFoot, 1, nearest / reach);
    }
}
