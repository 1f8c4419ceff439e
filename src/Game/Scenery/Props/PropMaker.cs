namespace Trovano;

/// <summary>Turns the rows of props into triangles.</summary>
sealed class PropMaker(Place place, Paint paint, MeshBuilder builder, Dice dice)
{
    /// <summary>Places rows on the land, for landscapes. Null for a prop, which stands at height 0.</summary>
    public Func<Vector3, Vector3>? OnLand { get; init; }

    /// <summary>How far the turf reaches into the track, at a place along it. For rows with the word "fromLip".</summary>
    public Func<float, float>? LipAt { get; init; }

    /// <summary>What stands farther to the left than this is never near the rider, so it needs fewer faces.</summary>
    public float NeverNear { get; init; } = float.PositiveInfinity;

    /// <summary>The direction of the land's edge in radians. Rows with the word "along" follow it.</summary>
    public float Heading { get; init; }

    /// <summary>The number of the tile that is being made. A row with the word "variant" only stands on one of the tiles, as a barn should.</summary>
    public int Variant { get; init; }

    public void Add(IEnumerable<PropRow> rows)
    {
        foreach (var row in rows)
        {
            if (builder.Far && row.Has("near")) continue;
            if (OnLand is not null && Count(row["variant"], Variant) != Variant) continue;
            try { AddCopies(row); }
            catch (FormatException error) { throw Content.Wrong(row, "", error.Message); }
        }
    }

    void AddCopies(PropRow row)
    {
        int times = Count(row["times"], 1), inRow = Count(row["row"], 1), inRing = Count(row["ring"], 1);
        int mirrored = row.Has("corners") ? 4 : row.Has("both") ? 2 : 1;
        for (int i = 0; i < times; i++)
            for (int j = 0; j < inRow; j++)
                for (int k = 0; k < inRing; k++)
                    for (int m = 0; m < mirrored; m++)
                    {
                        var step = row["row"].Length == 4 ? Numbers(row["row"].AsSpan(1), 0) * j : default;
                        var around = Matrix4x4.CreateRotationY(k * MathF.Tau / inRing + (m > 1 ? MathF.PI : 0));
                        AddOne(row, Own(row, step) * around, mirrors: m % 2 == 1);
                    }
    }

    static int Count(Amount[] told, int otherwise) => told is [var count, ..] ? (int)count.Least : otherwise;

    Vector3 Numbers(ReadOnlySpan<Amount> amounts, float otherwise) => amounts.Length switch
    {
        0 => new(otherwise),
        1 => new(amounts[0].Draw(dice)),
        3 => new(amounts[0].Draw(dice), amounts[1].Draw(dice), amounts[2].Draw(dice)),
        _ => throw new FormatException("one number or three belong here"),
    };

    Matrix4x4 Own(PropRow row, Vector3 step)
    {
        var at = Numbers(row["at"], 0) + step;
        if (LipAt is not null && row.Has("fromLip")) at.X -= LipAt(at.Z);
        if (OnLand is not null) at = OnLand(at);
        var turn = row["turn"] is [var yaw] ? new(0, yaw.Draw(dice), 0) : Numbers(row["turn"], 0);
        turn *= Angles.ToRadians;
        if (row.Has("along")) turn.Y += Heading;
        return Matrix4x4.CreateScale(Numbers(row["size"], 1)) * Matrix4x4.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z) * Matrix4x4.CreateTranslation(at);
    }

    void AddOne(PropRow row, Matrix4x4 where, bool mirrors)
    {
        if (row.Used is { } used)
        {
            bool far = builder.Far || where.Translation.X < -NeverNear;
            if (SceneryStore.Find(place, used).Paint is var other && other != paint)
                throw new FormatException($"\"{used}\" has the colours of {other}, not of {paint}");
            var part = SceneryStore.Part(place, used, dice.Range(0, 1 << 16), far, darkened: OnLand is not null);
            builder.Append(part, mirrors ? where * Matrix4x4.CreateScale(-1, 1, 1) : where, dice.Range(0.94f, 1.06f) * Numbers(row["shade"], 1).X);
            return;
        }
        (builder.Mirrored, builder.Shade) = (mirrors, Numbers(row["shade"], 1));
        if (row["sway"] is [var sway]) LetSway(builder.ToPlace(where.Translation), sway.Draw(dice));
        using (builder.At(where)) ShapeWords.All[row.Shape](new(builder, dice, row, [.. row.Colours.Select(Slot)]));
        (builder.Mirrored, builder.Shade) = (false, Vector3.One);
        builder.Binding = static _ => Joint.Root;
    }

    /// <summary>Lets flags and flames move, the more the farther they are from the point that they hang on.</summary>
    void LetSway(Vector3 root, float reach) =>
        builder.Binding = place => JointShare.Sway(reach * MathF.Min(1, Vector3.Distance(place, root) / 3));

    int Slot(string colour)
    {
        string[] names = PaintNames.Of(paint);
        int slot = Array.IndexOf(names, colour);
        return slot >= 0 ? slot : throw new FormatException($"no {paint} colour \"{colour}\"{Nearest.Question(colour, names)}");
    }
}
