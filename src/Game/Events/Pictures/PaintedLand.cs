namespace Trovano;

/// <summary>Paints the land where an animal lives, in some thousand strokes of a broad brush.</summary>
static class PaintedLand
{
    const int Width = 400, Height = 320, Strokes = 5200, Ground = 8;

    static readonly Colour skyAbove = Colour.Hex("4aa8f0"), skyBelow = Colour.Hex("ffe6b0"), sun = Colour.Hex("fff3a0"), far = Colour.Hex("8f86dc");

    /// <summary>The painted land of a world, by the world's name.</summary>
    public static readonly Func<string, Texture> Of = Memo.Of<string, Texture>(static world => Texture.FromPicture(Paint(world)));

    /// <summary>Paints in the background, so that nobody has to wait for it on the page.</summary>
    public static void Prepare(IEnumerable<string> worlds)
    {
        foreach (string world in worlds.Distinct()) Task.Run(() => Of(world));
    }

    static Picture Paint(string world)
    {
        var plan = WorldPlan.Of(world);
        var colours = Scenery.Skin(plan.Place, plan.Zones[0], Trovano.Paint.Land).Colours;
        var dice = new Dice((ulong)world.Sum(static letter => letter));
        var picture = new Picture(Width, Height);
        for (int y = 0; y < Height; y += Ground)
            for (int x = 0; x < Width; x += Ground)
                Stroke(picture, new((float)x / Width, (float)y / Height), Ground * 3, Ground * 3,
                    0, Land(new((float)x / Width, (float)y / Height), colours, dice));
        // Broad strokes come before fine ones, as a painter does it.
        for (int i = 0; i < Strokes; i++)
        {
            float fine = (float)i / Strokes;
            var at = new Vector2(dice.Value, fine < 0.25f ? dice.Value : MathF.Max(dice.Value, dice.Value * 0.8f));
            var colour = Land(at, colours, dice);
            float light = dice.Range(-0.07f, 0.09f);
            Stroke(picture, at, length: 26 - 14 * fine, wide: 7 - 3.5f * fine, slope: Slope(at) + dice.Range(-0.3f, 0.3f),
                Colour.Lerp(colour, light > 0 ? Colour.White : far, MathF.Abs(light) * 1.6f));
        }
        return picture;
    }

    /// <summary>The colour of the land at this place, which counts from the upper left corner.</summary>
    static Colour Land(Vector2 at, IReadOnlyList<Colour> colours, Dice dice)
    {
        Colour Of(LandColour one, LandColour other) => Colour.Lerp(colours[(int)one], colours[(int)other], dice.Value);

        if (FromTheSun(at).Length() < 26) return sun;
        if (at.Y < Ridge(at.X)) return Colour.Lerp(skyAbove, skyBelow, MathF.Pow(at.Y / 0.52f, 1.4f));
        if (at.Y < Wood(at.X)) return Colour.Lerp(far, Of(LandColour.Leaf, LandColour.Leaf), 0.25f);
        if (at.Y < 0.68f) return Of(LandColour.Leaf, LandColour.LeafDark);
        if (at.Y > 0.8f && dice.Chance(0.05f)) return Of(LandColour.Bloom, LandColour.BloomLight);
        return at.Y < 0.76f + 0.02f * MathF.Sin(at.X * 9) ? Of(LandColour.Grass, LandColour.GrassDark) : Of(LandColour.Ground, LandColour.GroundLight);
    }

    static float Ridge(float x) => 0.43f + 0.06f * MathF.Sin(x * 7 + 1) + 0.03f * MathF.Sin(x * 17);
    static float Wood(float x) => 0.57f + 0.03f * MathF.Sin(x * 11 + 2) + 0.015f * MathF.Sin(x * 31);

    static Vector2 FromTheSun(Vector2 at) => (at - new Vector2(0.8f, 0.2f)) * new Vector2(Width, Height);

    /// <summary>The direction of the strokes: in the sky they whirl round the sun, and below it they follow the land.</summary>
    static float Slope(Vector2 at) =>
        at.Y < Ridge(at.X) ? MathF.Atan2(FromTheSun(at).X, -FromTheSun(at).Y) : at.Y < Wood(at.X) ? 0.5f * MathF.Cos(at.X * 7 + 1) : 0.1f;

    static void Stroke(Picture on, Vector2 at, float length, float wide, float slope, Colour colour)
    {
        const float thick = 0.85f;
        var (sine, cosine) = MathF.SinCos(slope);
        int reach = (int)length / 2 + 1, middleX = (int)(at.X * Width), middleY = (int)(at.Y * Height);
        for (int y = Math.Max(0, middleY - reach); y < Math.Min(Height, middleY + reach); y++)
            for (int x = Math.Max(0, middleX - reach); x < Math.Min(Width, middleX + reach); x++)
            {
                float along = ((x - middleX) * cosine + (y - middleY) * sine) / (length / 2),
                    across = ((y - middleY) * cosine - (x - middleX) * sine) / (wide / 2);
                if (along * along + across * across > 1) continue;
                var pixel = on.Pixels.AsSpan((y * Width + x) * 4, 4);
                // The paint lies thicker along the edge of a stroke.
                float share = pixel[3] == 0 ? 1 : thick, edge = 1 - 0.06f * across;
                pixel[0] = Mix(pixel[0], colour.R * edge, share);
                pixel[1] = Mix(pixel[1], colour.G * edge, share);
                pixel[2] = Mix(pixel[2], colour.B * edge, share);
                pixel[3] = 255;
            }
    }

    static byte Mix(byte under, float over, float share) => (byte)Math.Clamp(under + (over * 255 - under) * share, 0, 255);
}
