namespace Trovano;

sealed partial class Sculptor
{
    // The layers of the saddle cloth: how far each reaches down the sides, half its length in metres, its colour, and how high above the skin it is.
    static readonly (float Down, float HalfLength, int Colour, float Lift)[] clothes =
        [(0.6f, 0.69f, 1, 0.035f), (0.56f, 0.62f, 0, 0.05f), (0.5f, 0.45f, 2, 0.058f), (0.46f, 0.34f, 0, 0.066f)];

    /// <summary>A cloth on the back that bends with it. The mesh is empty for species without a body that could carry it.</summary>
    public static Model Saddle(string name, Species species)
    {
        var sculptor = Shape(species, null, far: false);
        if (!sculptor.surfaces.TryGetValue("body", out var back)) return new(new MeshBuilder().Build(name));
        float seat = back.Surface.AlongAt(species.Seat.Z);
        float metre = 0.06f / MathF.Max(0.01f, Vector3.Distance(back.Surface.At(0.1f, seat - 0.03f).Place, back.Surface.At(0.1f, seat + 0.03f).Place));
        var clay = new MeshBuilder { Binding = back.Binding };
        foreach (var (down, length, colour, lift) in clothes)
            clay.Mark(
                back.Surface,
                [new(-down, seat - length * metre), new(down, seat - length * metre), new(down, seat + length * metre), new(-down, seat + length * metre)],
                colour,
                lift);
        return new(clay.Build(name), sculptor.skeleton);
    }
}
