namespace Trovano;

/// <summary>Makes flat rings of light that lie on the ground and can be tinted.</summary>
static class GroundRings
{
    const int Pieces = 72;

    /// <summary>How much of its part of the ring a dash fills, from 0 to 1. The rest is the gap.</summary>
    const float Dash = 0.8f;

    /// <summary>Dashes have a dark edge, this share of their width, because they could not be seen on snow and marble.</summary>
    const float Edge = 0.24f, EdgeShade = 0.42f;

    public static GameObject Whole(string name, float inner, float outer, float opacity) => Build(name, inner, outer, 1, 1, opacity);

    public static GameObject Dashed(string name, float inner, float outer, int dashes) => Build(name, inner, outer, dashes, Dash, 1);

    static GameObject Build(string name, float inner, float outer, int arcs, float filled, float opacity) =>
        new GameObject(name) { Layer = Layers.Mark }.And<MeshRenderer>(r =>
        {
            r.Mesh = new("ring " + name, () => Make(name, inner, outer, arcs, filled));
            (r.Matter, r.Alpha, r.CastsShadow) = (Matter.Light, opacity, false);
        });

    static (Vertex[], int[]) Make(string name, float inner, float outer, int arcs, float filled)
    {
        var facets = new Facets();
        int piecesOfAnArc = Pieces / arcs;
        float room = MathF.Tau / arcs, piece = room * filled / piecesOfAnArc;
        if (filled < 1) AddArcs((outer - inner) * Edge, EdgeShade);
        AddArcs(0, 1);
        var builder = new MeshBuilder { Softness = 1, Grain = 0 };
        builder.Add(facets, closed: false);
        return builder.Build(name).Data;

        void AddArcs(float wider, float shade)
        {
            float longer = wider / outer;
            for (int arc = 0; arc < arcs; arc++)
                for (int i = 0; i < piecesOfAnArc; i++)
                {
                    float start = i == 0 ? -longer : i * piece, end = i == piecesOfAnArc - 1 ? (i + 1) * piece + longer : (i + 1) * piece;
                    Vector3 from = Towards(arc * room + start), to = Towards(arc * room + end);
                    facets.AddShaded(0, shade, from * (outer + wider), to * (outer + wider), to * (inner - wider), from * (inner - wider));
                }
        }
    }

    static Vector3 Towards(float angle) => new(MathF.Sin(angle), 0, MathF.Cos(angle));
}
