namespace Engine;

/// <summary>Everything that a frame draws of the interface, in order, and where the shader or the texture has to change.</summary>
sealed class QuadList
{
    /// <summary>
    /// The variants in which the shader is compiled: for the plain insides of large boxes, which are most of the pixels, for the common
    /// shapes, and for all others.
    /// </summary>
    public enum Program : byte { Plain, Common, Rare }

    public readonly record struct Run(Program Program, Texture? Picture, int First);

    Quad[] quads = new Quad[1024];
    readonly List<Run> runs = [];

    public int Count { get; private set; }
    public ReadOnlySpan<Quad> Quads => quads.AsSpan(0, Count);
    public IReadOnlyList<Run> Runs => runs;

    public ref Quad Last => ref quads[Count - 1];

    /// <summary>The quad before the last one.</summary>
    public ref Quad Before => ref quads[Count - 2];

    public void Clear()
    {
        Count = 0;
        runs.Clear();
    }

    public ref Quad Add(QuadKind kind, bool plain = false, Texture? picture = null)
    {
        var program = plain ? Program.Plain : kind <= QuadKind.Icon ? Program.Common : Program.Rare;
        if (runs.Count == 0 || runs[^1].Program != program || runs[^1].Picture != picture) runs.Add(new(program, picture, Count));
        if (Count == quads.Length) Array.Resize(ref quads, Count * 2);
        ref var quad = ref quads[Count++];
        quad = default;
        quad.Kind = (float)kind;
        return ref quad;
    }
}
