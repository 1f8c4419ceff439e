using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Parts of one mesh page that are drawn in the same way. Most drivers draw the whole list with one call, and others need a call for each part.
/// </summary>
sealed unsafe class DrawList
{
    /// <summary>A part of the list. Its fields have the order in which the driver reads them.</summary>
    [StructLayout(LayoutKind.Sequential)]
    public readonly record struct Stretch(int Indices, int Copies, int FirstIndex, int FirstVertex, int FirstCopy)
    {
        public int Triangles => Indices / 3 * Copies;
    }

    static readonly delegate* unmanaged<uint, uint, nint, int, int, void> drawAll =
        Gl.Offers("GL_ARB_multi_draw_indirect") && Gl.Offers("GL_ARB_base_instance")
            ? (delegate* unmanaged<uint, uint, nint, int, int, void>)GlLibrary.Find("glMultiDrawElementsIndirect")
            : null;

    readonly List<Stretch> stretches = new(256);
    readonly StreamBuffer buffer = new(Gl.DrawIndirectBuffer);

    public static bool AtOnce { get; set; } = drawAll is not null;

    /// <summary>Adds a part. If it has too many triangles for one call, it is divided.</summary>
    public void Add(in Stretch stretch)
    {
        if (stretch.Triangles <= SoftwareDriver.TrianglesInACall)
        {
            stretches.Add(stretch);
            return;
        }
        int copies = stretch.Copies / 2, indices = copies > 0 ? 0 : stretch.Indices / 6 * 3;
        Add(stretch with { Copies = stretch.Copies - copies, Indices = stretch.Indices - indices });
        Add(copies > 0
            ? stretch with { Copies = copies, FirstCopy = stretch.FirstCopy + stretch.Copies - copies }
            : stretch with { Indices = indices, FirstIndex = stretch.FirstIndex + stretch.Indices - indices });
    }

    /// <summary>Draws the list, which is empty afterwards.</summary>
    public void Draw(MeshPage page, StreamBuffer copies)
    {
        if (stretches.Count == 0) return;
        if (AtOnce) DrawAtOnce(page, copies);
        else DrawOneByOne(page, copies);
        stretches.Clear();
    }

    void DrawAtOnce(MeshPage page, StreamBuffer copies)
    {
        page.Use(copies, firstCopy: 0);
        buffer.Send<Stretch>(CollectionsMarshal.AsSpan(stretches));
        for (int first = 0, next = 0; first < stretches.Count; first = next)
        {
            int triangles = stretches[next++].Triangles;
            while (next < stretches.Count && triangles + stretches[next].Triangles <= SoftwareDriver.TrianglesInACall) triangles += stretches[next++].Triangles;
            drawAll(Gl.Triangles, Gl.UInt, first * sizeof(Stretch), next - first, 0);
            Finish(triangles);
        }
    }

    void DrawOneByOne(MeshPage page, StreamBuffer copies)
    {
        foreach (var stretch in stretches)
        {
            page.Use(copies, stretch.FirstCopy);
            Gl.DrawElementsInstancedBaseVertex(Gl.Triangles, stretch.Indices, Gl.UInt,
                stretch.FirstIndex * sizeof(int), stretch.Copies, stretch.FirstVertex);
            Finish(stretch.Triangles);
        }
    }

    static void Finish(int triangles)
    {
        FrameCost.Count(triangles);
        SoftwareDriver.StartColouring(triangles);
    }
}
