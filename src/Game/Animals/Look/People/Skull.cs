namespace Trovano;

/// <summary>The shape of every head, measured from its middle: a ball that is a little square, so that it has cheeks.</summary>
static class Skull
{
    public const float HalfHeight = 0.385f;
    const float HalfWidth = 0.425f, HalfDepth = 0.385f, Squareness = 2.35f;

    /// <summary>Where hats sit. They are all measured from here.</summary>
    public static readonly Vector3 HatPlace = new(0, 0.26f, -0.02f);

    /// <summary>The point of the surface at a height, and at a share of the way round the head: from the nose past the right ear.</summary>
    public static Vector3 At(float round, float height)
    {
        float across = Wave.Sin(round), ahead = Wave.Cos(round);
        float reach = Root(1 - Power(height / HalfHeight)) / Root(Power(across) + Power(ahead));
        return new(across * reach * HalfWidth, height, ahead * reach * HalfDepth);
    }

    /// <summary>The point of the face that is seen at this place from the front.</summary>
    public static Vector3 Front(Vector2 seen) => new(seen, HalfDepth * Root(1 - Power(seen.X / HalfWidth) - Power(seen.Y / HalfHeight)));

    static float Power(float share) => MathF.Pow(MathF.Abs(share), Squareness);
    static float Root(float power) => MathF.Pow(MathF.Max(power, 0), 1 / Squareness);

    /// <summary>Makes a surface from rows of points, each of which goes all the way round.</summary>
    public static Facets Wrap(int rows, int around, Pigment colour, Func<int, int, Vector3> point)
    {
        var facets = new Facets();
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < around; i++)
            {
                int next = (i + 1) % around;
                facets.Add((int)colour, point(row, i), point(row + 1, i), point(row + 1, next), point(row, next));
            }
        return facets;
    }
}
