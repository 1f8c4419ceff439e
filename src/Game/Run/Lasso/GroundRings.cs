namespace Trovano;

/// <summary>Flat rings of light, to be laid on the ground and tinted.</summary>
static class GroundRings
{
    const int Pieces = 72;

    /// <summary>The share of its room that a dash fills.</summary>
    const float Dash = 0.8f;

    public static GameObject Whole(string name, float inner, float outer, float opacity) => Build(name, inner, outer, 1, 1, opacity);

    public static GameObject Dashed(string name, float inner, float outer, int dashes) => Build(name, inner, outer, dashes, Dash, 1);

    static GameObject Build(string name, float inner, float outer, int arcs, float filled, float opacity) => new GameObject(name).And<MeshRenderer>(r =>
    {
        r.Mesh = new("ring " + name, () => Make(name, inner, outer, arcs, filled));
        (r.Matter, r.Alpha, r.CastsShadow) = (Matter.Light, opacity, false);
    });

    static (Vertex[], int[]) Make(string name, float inner, float outer, int arcs, float filled)
    {
        var facets = new Facets();
        int piecesOfAnArc = Pieces / arcs;
        float room = MathF.Tau / arcs, piece = room * filled / piecesOfAnArc;
        for (int arc = 0; arc < arcs; arc++)
            for (int i = 0; i < piecesOfAnArc; i++)
            {
                Vector3 from = Towards(arc * room + i * piece), to = Towards(arc * room + (i + 1) * piece);
                facets.Add(0, from * outer, to * outer, to * inner, from * inner);
            }
        var builder = new MeshBuilder { Softness = 1, Grain = 0 };
        builder.Add(facets, closed: false);
        return builder.Build(name).Data;
    }

    static Vector3 Towards(float angle) => new(MathF.Sin(angle), 0, MathF.Cos(angle));
}
