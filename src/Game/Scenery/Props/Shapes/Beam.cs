namespace Trovano;

static class Beam
{
    /// <summary>Adds a thin bar with four sides and open ends, for ropes and rails. A loft would have four times as many faces.</summary>
    public static void Add(MeshBuilder builder, Vector3 from, Vector3 to, float radius, int slot)
    {
        var along = Vector3.Normalize(to - from);
        var across = Vector3.Normalize(Vector3.Cross(MathF.Abs(along.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, along)) * radius;
        var up = Vector3.Cross(along, across);
        Span<Vector3> round = [across + up, across - up, -across - up, -across + up];
        var bar = new Facets();
        for (int i = 0; i < 4; i++)
            bar.AddShaded(slot, i == 3 ? 1.05f : 0.95f, from + round[i], to + round[i], to + round[(i + 1) % 4], from + round[(i + 1) % 4]);
        builder.Add(bar);
    }
}
