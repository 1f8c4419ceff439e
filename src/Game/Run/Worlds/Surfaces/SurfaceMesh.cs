namespace Trovano;

/// <summary>Makes the ground of a piece with surfaces: one sheet, sunk or raised where they lie, with the sides in between.</summary>
sealed class SurfaceMesh(SurfaceMap map, Place place, int variant)
{
    const int UnderTheBank = 2;
    const float RimWidth = 0.55f, RimHeight = 0.05f;

    /// <summary>Whatever kills is dark inside a bright rim, in every land.</summary>
    const float ShadeAtTheRim = 0.82f, ShadeInTheDepth = 0.58f;

    readonly MeshBuilder builder = new() { Softness = 0, Grain = 0.015f };
    readonly Facets facets = new(), soil = new();

    public MeshBuilder Make()
    {
        for (int row = 0; row < map.Rows; row++)
            for (int column = -UnderTheBank; column < map.Columns + UnderTheBank; column++)
                AddCell(row, column);
        if (map.Drop is { IsOpenAir: true } air && !map.IsEmpty) AddDepth(air);
        builder.Add(soil, closed: false);
        foreach (ref var corner in builder.Corners) corner.Slot = (int)ToneAt(corner.Position);
        builder.Add(facets, closed: false);
        for (int row = 0; row < map.Rows; row++)
            for (int column = 0; column < map.Columns; column++)
                if (map.Surface(row, column) is { } surface) Furnish(surface, row, column);
        return builder;
    }

    void AddCell(int row, int column)
    {
        var below = map.Below(row, column);
        if (below is null)
        {
            soil.Add((int)LandColour.Ground, Corner(row, column), Corner(row + 1, column), Corner(row + 1, column + 1), Corner(row, column + 1));
            return;
        }
        if (!below.IsOpenAir && below.Slats == 1) AddTop(below, row, column, Slot(below.Colours[0]), 0.94f + 0.12f * Ripple.At(column * 0.5f + variant, row * 0.8f));
        else if (!below.IsOpenAir) AddSlats(below, row, column);
        foreach (var side in sides) AddSide(below, row, column, side);
        if (map.Surface(row, column) is { IsBridge: true } bridge) AddBridge(bridge, row, column);
    }

    // ---- places

    static readonly (int Row, int Column)[] sides = [(0, -1), (0, 1), (-1, 0), (1, 0)];

    static float Chance(int row, int column, int salt) => Ripple.At(row + salt * 101, column + salt * 37);

    /// <summary>A corner of the drawing's grid as it lies in the land, where surfaces have ragged edges.</summary>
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
        return at + new Vector3((Chance(row, column, 1) - 0.5f) * 1.5f, 0, (Chance(row, column, 2) - 0.5f) * 2.6f) * (isEdge ? strays : MathF.Min(strays, 0.8f));

        char Kind(int r, int c) => map.At(r, c) is SurfaceMap.Bank ? SurfaceMap.Ground : map.At(r, c);
    }

    /// <summary>The way from a corner into the surface that lies round it; none in its midst.</summary>
    Vector3 Inward(SurfacePlan surface, int row, int column)
    {
        var way = Vector3.Zero;
        for (int i = 0; i < 4; i++)
            if (map.Below(row - i / 2, column - i % 2) == surface) way += new Vector3(0.5f - i % 2, 0, 0.5f - i / 2);
        return way.LengthSquared() < 0.01f ? Vector3.Zero : Vector3.Normalize(way);
    }

    /// <summary>A corner on the way down or up the side of a surface.</summary>
    Vector3 OnSide(SurfacePlan surface, int row, int column, float share)
    {
        float slope = MathF.Min(MathF.Abs(surface.Height) * 0.13f, 1.5f) * (surface.Strays == 0 ? 0.25f : 0.6f + 0.8f * Chance(row, column, 3 + (int)(share * 5)));
        return Corner(row, column) + Inward(surface, row, column) * (slope * share) + new Vector3(0, surface.Height * share, 0);
    }

    // ---- faces

    void AddTop(SurfacePlan surface, int row, int column, int slot, float shade)
    {
        Vector3 At(int r, int c) => OnSide(surface, r, c, 1);
        facets.AddShaded(slot, shade, At(row, column), At(row + 1, column), At(row + 1, column + 1), At(row, column + 1));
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
            AddFacing(surface.Height < 0 ? -outward : outward, Slot(surface.Colours[band + 1]), dark * (0.92f + 0.16f * Chance(row + band, column, 9)),
                OnSide(surface, from.Row, from.Column, upper), OnSide(surface, to.Row, to.Column, upper),
                OnSide(surface, to.Row, to.Column, lower), OnSide(surface, from.Row, from.Column, lower));
        }
        if (surface.Rim is null || map.Surface(row, column) is { IsBridge: true }) return;
        Vector3 lift = new(0, RimHeight, 0), a = Corner(from.Row, from.Column) + lift, b = Corner(to.Row, to.Column) + lift;
        AddFacing(Vector3.UnitY, Slot(surface.Rim), 1, a, b, b - Outside(to), a - Outside(from));

        Vector3 Outside((int Row, int Column) corner) => Inward(surface, corner.Row, corner.Column) * (RimWidth * (0.6f + 0.8f * Chance(corner.Row, corner.Column, 5)));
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

    /// <summary>What is seen below everything: wider than the piece, as one looks down askew.</summary>
    void AddDepth(SurfacePlan air)
    {
        const float beside = 12, step = 8;
        for (float z = 0; z < SurfaceMap.Z(map.Rows); z += step)
            for (float x = map.X(0) - beside; x < map.X(map.Columns) + beside; x += step)
                facets.AddShaded(Slot(air.Colours[0]), ShadeInTheDepth + 0.2f * Ripple.At(x * 0.09f + variant, z * 0.09f),
                    new(x, air.Height, z), new(x, air.Height, z + step), new(x + step, air.Height, z + step), new(x + step, air.Height, z));
    }

    void AddBridge(SurfacePlan bridge, int row, int column)
    {
        AddSlats(bridge, row, column);
        var down = new Vector3(0, -bridge.Thick, 0);
        foreach (var side in sides)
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

    /// <summary>Each is as high at its front as the road climbs until its back. Whoever goes down sees no fronts, only where one step ends above the next.</summary>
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
            Vector3 nearLeft = Vector3.Lerp(left, farLeft, from), nearRight = Vector3.Lerp(right, farRight, from), backLeft = Vector3.Lerp(left, farLeft, to), backRight = Vector3.Lerp(right, farRight, to);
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

    // ---- things

    void Furnish(SurfacePlan surface, int row, int column)
    {
        if (surface.Rail is { } rail)
            foreach (var side in sides)
                if (side.Row == 0 && map.Surface(row, column + side.Column) is { Does: SurfaceEffect.Drop })
                    Put(rail, (Corner(row, column + Math.Max(0, side.Column)) + Corner(row + 1, column + Math.Max(0, side.Column))) / 2, 0, row + column);
        if (surface.Props.Props is not { Length: > 0 } props || Chance(row, column, 21) >= surface.Props.Chance) return;
        string prop = props[(row * 7 + column * 3) % props.Length];
        bool inLine = SceneryStore.Find(place, prop).KeepsTurn;
        float across = inLine ? 0.5f : Chance(row, column, 22), along = inLine ? 0.5f : Chance(row, column, 23);
        var at = new Vector3(map.X(column) + PiecePlan.Width * across, surface.Height, SurfaceMap.Z(row) + PiecePlan.Length * along);
        Put(prop, at, inLine ? 0 : Chance(row, column, 24) * MathF.Tau, row * 5 + column);
    }

    void Put(string prop, Vector3 at, float turn, int seed) =>
        builder.Append(SceneryStore.Part(place, prop, seed, far: false, darkened: true), Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(at));

    // ---- colours

    static int Slot(string colour) => Array.IndexOf(PaintNames.Of(Paint.Land), colour) is >= 0 and var slot
        ? slot : throw new FormatException($"no land colour \"{colour}\"{Nearest.Question(colour, PaintNames.Of(Paint.Land))}");

    /// <summary>Like the ground of other pieces: two tones, and a worn trail that fades out towards both ends.</summary>
    LandColour ToneAt(Vector3 at)
    {
        float aside = MathF.Abs(at.X), inside = Math.Clamp(MathF.Min(at.Z, SurfaceMap.Z(map.Rows) - at.Z) / 8, 0, 1);
        if (aside is > 1.3f and < 4.7f) return LandColour.GroundLight;
        float tone = inside * (Ripple.At(at.X * 0.16f + variant * 3.7f, at.Z * 0.13f) - 0.5f);
        return aside < 6 ? LandColour.Ground : tone > 0.16f ? LandColour.GroundLight : tone < -0.2f ? LandColour.GroundDark : LandColour.Ground;
    }
}
