using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Many meshes side by side on the graphics card. All that lie on one page can be drawn by one call.</summary>
sealed unsafe class MeshPage
{
    /// <summary>Where a mesh lies.</summary>
    public readonly record struct Spot(MeshPage Page, int FirstVertex, int Vertices, int FirstIndex, int Indices);

    const int UsualVertices = 300_000, UsualIndices = 1_200_000;
    const uint FirstOfCopy = 5, LastOfCopy = 10;

    static readonly List<MeshPage> pages = [];
    static readonly ConcurrentQueue<Spot> vacated = [];

    readonly uint vertices, indices, layout;
    readonly Room vertexRoom, indexRoom;

    public int Number { get; } = pages.Count;

    MeshPage(int vertexCount, int indexCount)
    {
        (vertexRoom, indexRoom) = (new(vertexCount), new(indexCount));
        layout = Gl.Make(Gl.GenVertexArrays);
        Gl.BindVertexArray(layout);
        vertices = Buffer(Gl.ArrayBuffer, vertexCount * sizeof(Vertex));
        indices = Buffer(Gl.ElementBuffer, indexCount * sizeof(int));
        Describe(0, 3, Gl.Float, asShare: 0, nameof(Vertex.Position));
        Describe(1, 3, Gl.Float, asShare: 0, nameof(Vertex.Normal));
        Describe(2, 4, Gl.Byte, asShare: 1, nameof(Vertex.ShadeR));
        Describe(3, 4, Gl.Byte, asShare: 0, nameof(Vertex.JointA));
        Describe(4, 1, Gl.Float, asShare: 0, nameof(Vertex.Weight));
        for (uint place = FirstOfCopy; place <= LastOfCopy; place++)
        {
            Gl.EnableVertexAttribArray(place);
            Gl.VertexAttribDivisor(place, 1);
        }
    }

    void Close()
    {
        pages.Remove(this);
        GpuWaste.Add(GpuWaste.Thing.Layout, layout);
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

    static void Describe(uint place, int size, uint kind, byte asShare, string field)
    {
        Gl.EnableVertexAttribArray(place);
        Gl.VertexAttribPointer(place, size, kind, asShare, sizeof(Vertex), Marshal.OffsetOf<Vertex>(field));
    }

    public static Spot Store(Vertex[] vertices, int[] indices)
    {
        foreach (var page in pages)
            if (page.vertexRoom.Has(vertices.Length) && page.indexRoom.Has(indices.Length)) return page.Write(vertices, indices);
        pages.Add(new(Math.Max(UsualVertices, vertices.Length), Math.Max(UsualIndices, indices.Length)));
        return pages[^1].Write(vertices, indices);
    }

    Spot Write(Vertex[] corners, int[] triangles)
    {
        var spot = new Spot(this, vertexRoom.Take(corners.Length), corners.Length, indexRoom.Take(triangles.Length), triangles.Length);
        Gl.BindVertexArray(layout);
        Gl.BindBuffer(Gl.ArrayBuffer, vertices);
        fixed (Vertex* start = corners) Gl.BufferSubData(Gl.ArrayBuffer, spot.FirstVertex * sizeof(Vertex), corners.Length * sizeof(Vertex), start);
        SendIndices(spot, triangles);
        Gl.BindVertexArray(0);
        return spot;
    }

    /// <summary>More triangles over the corners of a mesh that lies here; none if there is no room left.</summary>
    public Spot? StoreMore(int firstVertex, int[] triangles)
    {
        if (!indexRoom.Has(triangles.Length)) return null;
        var spot = new Spot(this, firstVertex, 0, indexRoom.Take(triangles.Length), triangles.Length);
        Gl.BindVertexArray(layout);
        SendIndices(spot, triangles);
        Gl.BindVertexArray(0);
        return spot;
    }

    void SendIndices(Spot spot, int[] triangles)
    {
        Gl.BindBuffer(Gl.ElementBuffer, indices);
        fixed (int* start = triangles) Gl.BufferSubData(Gl.ElementBuffer, spot.FirstIndex * sizeof(int), triangles.Length * sizeof(int), start);
    }

    /// <summary>From any thread. Nothing else moves in before the next frame.</summary>
    public static void Vacate(Spot spot) => vacated.Enqueue(spot);

    public static void Tidy()
    {
        while (vacated.TryDequeue(out var spot))
        {
            spot.Page.vertexRoom.Give(spot.FirstVertex, spot.Vertices);
            spot.Page.indexRoom.Give(spot.FirstIndex, spot.Indices);
        }
        // The first one is always needed. The numbers of the others tell their order.
        while (pages.Count > 1 && pages[^1] is { vertexRoom.IsEmpty: true, indexRoom.IsEmpty: true } last) last.Close();
    }

    /// <summary>Makes it the page that is drawn from, with the copies that lie in the bound buffer from one of them on.</summary>
    public void Use(int firstCopy)
    {
        nint from = firstCopy * Copy.Size;
        Gl.BindVertexArray(layout);
        // The places are those of mesh.glsl, the distances those of the fields of a Copy.
        Gl.VertexAttribPointer(5, 4, Gl.Float, 0, Copy.Size, from);
        Gl.VertexAttribPointer(6, 4, Gl.Float, 0, Copy.Size, from + 16);
        Gl.VertexAttribPointer(7, 4, Gl.Float, 0, Copy.Size, from + 32);
        Gl.VertexAttribPointer(8, 4, Gl.Byte, 1, Copy.Size, from + 48);
        Gl.VertexAttribPointer(9, 4, Gl.Byte, 1, Copy.Size, from + 52);
        Gl.VertexAttribPointer(10, 2, Gl.UShort, 0, Copy.Size, from + 56);
    }
}
