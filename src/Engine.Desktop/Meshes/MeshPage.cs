using System.Collections.Concurrent;

namespace Engine.Desktop;

/// <summary>Many meshes side by side in the memory of the graphics card. Everything on one page can be drawn with one call.</summary>
sealed unsafe class MeshPage
{
    /// <summary>Where a mesh lies on its page.</summary>
    public readonly record struct Spot(MeshPage Page, int FirstVertex, int Vertices, int FirstIndex, int Indices);

    /// <summary>The size of the first page, which holds nearly everything that is ever in a scene, and of further pages for the rest.</summary>
    const int FirstVertices = 300_000, FirstIndices = 1_600_000, MoreVertices = 80_000, MoreIndices = 430_000;

    /// <summary>Corners are packed before they are sent, in portions of this many.</summary>
    const int Portion = 4096;

    const uint FirstOfCopy = 4, LastOfCopy = 9;

    static readonly List<MeshPage> pages = [];
    static readonly ConcurrentQueue<Spot> vacated = [];

    readonly uint vertices, indices;

    /// <summary>
    /// Describes to the shaders where the data lies. All pages share it, because a driver treats one that changes often differently from a new
    /// one: when a second page had its own, all shaders were compiled again in the middle of a ride.
    /// </summary>
    readonly uint layout;

    readonly Room vertexRoom, indexRoom;

    public int Number { get; } = pages.Count;

    MeshPage(int vertexCount, int indexCount)
    {
        (vertexRoom, indexRoom) = (new(vertexCount), new(indexCount));
        layout = pages is [var first, ..] ? first.layout : MakeLayout();
        Gl.BindVertexArray(layout);
        vertices = Buffer(Gl.ArrayBuffer, vertexCount * sizeof(PackedVertex));
        indices = Buffer(Gl.ElementBuffer, indexCount * sizeof(int));
    }

    static uint MakeLayout()
    {
        uint layout = Gl.Make(Gl.GenVertexArrays);
        Gl.BindVertexArray(layout);
        for (uint place = 0; place <= LastOfCopy; place++) Gl.EnableVertexAttribArray(place);
        for (uint place = FirstOfCopy; place <= LastOfCopy; place++) Gl.VertexAttribDivisor(place, 1);
        return layout;
    }

    void Close()
    {
        pages.Remove(this);
        GpuWaste.Add(GpuWaste.Thing.Buffer, vertices);
        GpuWaste.Add(GpuWaste.Thing.Buffer, indices);
    }

    static uint Buffer(uint kind, int bytes)
    {
        uint id = Gl.Make(Gl.GenBuffers);
        Gl.BindBuffer(kind, id);
        DriverMemory.TakeMuch(bytes, () => Gl.BufferData(kind, bytes, null, Gl.DynamicDraw));
        return id;
    }

    public static Spot Store(Vertex[] vertices, int[] indices)
    {
        foreach (var page in pages)
            if (page.vertexRoom.Has(vertices.Length) && page.indexRoom.Has(indices.Length)) return page.Write(vertices, indices);
        var (usualVertices, usualIndices) = pages.Count == 0 ? (FirstVertices, FirstIndices) : (MoreVertices, MoreIndices);
        pages.Add(new(Math.Max(usualVertices, vertices.Length), Math.Max(usualIndices, indices.Length)));
        return pages[^1].Write(vertices, indices);
    }

    Spot Write(Vertex[] corners, int[] triangles)
    {
        var spot = new Spot(this, vertexRoom.Take(corners.Length), corners.Length, indexRoom.Take(triangles.Length), triangles.Length);
        Gl.BindVertexArray(layout);
        Gl.BindBuffer(Gl.ArrayBuffer, vertices);
        SendCorners(spot.FirstVertex, corners);
        SendIndices(spot, triangles);
        Gl.BindVertexArray(0);
        return spot;
    }

    public bool HasRoom(int moreIndices) => indexRoom.Has(moreIndices);

    /// <summary>Adds another set of triangles for a mesh whose corners are already on this page.</summary>
    public Spot StoreMore(int firstVertex, int[] triangles)
    {
        var spot = new Spot(this, firstVertex, 0, indexRoom.Take(triangles.Length), triangles.Length);
        Gl.BindVertexArray(layout);
        SendIndices(spot, triangles);
        Gl.BindVertexArray(0);
        return spot;
    }

    void SendIndices(Spot spot, int[] triangles)
    {
        Gl.BindBuffer(Gl.ElementBuffer, indices);
        fixed (int* all = triangles) Gl.BufferSubData(Gl.ElementBuffer, spot.FirstIndex * sizeof(int), triangles.Length * sizeof(int), all);
    }

    static void SendCorners(int place, ReadOnlySpan<Vertex> corners)
    {
        var packed = stackalloc PackedVertex[Portion];
        for (int first = 0; first < corners.Length; first += Portion)
        {
            int count = Math.Min(Portion, corners.Length - first);
            for (int i = 0; i < count; i++) packed[i] = new(corners[first + i]);
            Gl.BufferSubData(Gl.ArrayBuffer, (place + first) * sizeof(PackedVertex), count * sizeof(PackedVertex), packed);
        }
    }

    /// <summary>Frees the place of a mesh. It can be called on any thread. The place is not used again before the next frame.</summary>
    public static void Vacate(Spot spot) => vacated.Enqueue(spot);

    public static void Tidy()
    {
        while (vacated.TryDequeue(out var spot))
        {
            spot.Page.vertexRoom.Give(spot.FirstVertex, spot.Vertices);
            spot.Page.indexRoom.Give(spot.FirstIndex, spot.Indices);
        }
        // The first page is always needed. Only the last one can be closed, because the numbers of the pages are their order.
        while (pages.Count > 1 && pages[^1] is { vertexRoom.IsEmpty: true, indexRoom.IsEmpty: true } last) last.Close();
    }

    /// <summary>Makes this the page from which is drawn, beginning with this copy.</summary>
    public void Use(StreamBuffer copies, int firstCopy)
    {
        Gl.BindVertexArray(layout);
        Gl.BindBuffer(Gl.ElementBuffer, indices);
        // The first numbers are the locations in mesh.glsl, and the last ones the offsets of the fields in PackedVertex and Copy.
        Gl.BindBuffer(Gl.ArrayBuffer, vertices);
        Gl.VertexAttribPointer(0, 3, Gl.Float, 0, sizeof(PackedVertex), 0);
        Gl.VertexAttribPointer(1, 4, Gl.Short, 1, sizeof(PackedVertex), 12);
        Gl.VertexAttribPointer(2, 4, Gl.Byte, 1, sizeof(PackedVertex), 20);
        Gl.VertexAttribPointer(3, 4, Gl.Byte, 0, sizeof(PackedVertex), 24);
        nint from = firstCopy * Copy.Size;
        Gl.BindBuffer(Gl.ArrayBuffer, copies.Id);
        Gl.VertexAttribPointer(4, 4, Gl.Float, 0, Copy.Size, from);
        Gl.VertexAttribPointer(5, 4, Gl.Float, 0, Copy.Size, from + 16);
        Gl.VertexAttribPointer(6, 4, Gl.Float, 0, Copy.Size, from + 32);
        Gl.VertexAttribPointer(7, 4, Gl.Byte, 1, Copy.Size, from + 48);
        Gl.VertexAttribPointer(8, 4, Gl.Byte, 1, Copy.Size, from + 52);
        Gl.VertexAttribPointer(9, 2, Gl.UShort, 0, Copy.Size, from + 56);
    }
}
