/*
 * Sends a mesh's vertices and indices to buffers on the graphics card and draws many copies of it
 * with one call. Of makes the upload at the first request and keeps it in the mesh, so later
 * requests find it there. Batch gathers copies in the waiting list of a pass, sends them to a
 * buffer of its own and then calls Draw with the byte where this mesh's copies start.
 */
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>A mesh on the graphics card, and the copies of it that wait to be drawn together.</summary>
sealed unsafe class GpuMesh : IDisposable
{
    static readonly int passes = Enum.GetValues<Pass>().Length;

    readonly uint vertices, indices, array;
    readonly int count;
    readonly uint indexKind;
    readonly bool hasShares;

    readonly Waiting?[] waiting = new Waiting?[passes];

    GpuMesh(Mesh mesh)
    {
        hasShares = Array.Exists(mesh.Vertices, static v => v.Weight > 0);
        uint id;
        Gl.GenVertexArrays(1, &id);
        array = id;
        Gl.BindVertexArray(array);
        Gl.GenBuffers(1, &id);
        vertices = id;
        Gl.BindBuffer(Gl.ArrayBuffer, vertices);
        fixed (Vertex* start = mesh.Vertices)
            Gl.BufferData(Gl.ArrayBuffer, mesh.Vertices.Length * sizeof(Vertex), start, Gl.StaticDraw);
        // The vertex buffer must still be bound here, because each attribute remembers the buffer
        // bound when it is described.
        Describe();

        Gl.GenBuffers(1, &id);
        indices = id;
        Gl.BindBuffer(Gl.ElementBuffer, indices);
        count = mesh.Indices.Length;
        // Indices count from 0, so 65536 vertices need 65535 at most, which still fits into 16
        // bits.
        if (mesh.Vertices.Length <= ushort.MaxValue + 1)
        {
            indexKind = Gl.UShort;
            SendShort(mesh.Indices);
        }
        else
        {
            indexKind = Gl.UInt;
            fixed (int* start = mesh.Indices) Gl.BufferData(Gl.ElementBuffer, count * sizeof(int), start, Gl.StaticDraw);
        }
        // The vertex array remembers its index buffer, so it is let go before other code binds
        // another one.
        Gl.BindVertexArray(0);
    }

    static void SendShort(int[] indices)
    {
        var small = (ushort*)NativeMemory.Alloc((nuint)indices.Length, sizeof(ushort));
        for (int i = 0; i < indices.Length; i++) small[i] = (ushort)indices[i];
        // The driver has copied the data when this call returns, so the memory can be freed at
        // once.
        Gl.BufferData(Gl.ElementBuffer, indices.Length * sizeof(ushort), small, Gl.StaticDraw);
        NativeMemory.Free(small);
    }

    ~GpuMesh() => Dispose();

    public static GpuMesh Of(Mesh mesh)
    {
        if (mesh.Uploaded is GpuMesh known) return known;
        var fresh = new GpuMesh(mesh);
        mesh.Uploaded = fresh;
        mesh.Forget();
        return fresh;
    }

    /// <summary>
    /// A pose decides first, then the weights: a copy with pose 0 of a mesh with weights is
    /// Swaying, and without weights Still.
    /// </summary>
    public Movement MovementOf(in Copy copy) =>
        copy.Pose > 0 ? hasShares ? Movement.Jointed : Movement.Stiff : hasShares ? Movement.Swaying : Movement.Still;

    static void Describe()
    {
        Attribute(0, 3, Gl.Float, 0, sizeof(Vertex), nameof(Vertex.Position));
        Attribute(1, 3, Gl.Float, 0, sizeof(Vertex), nameof(Vertex.Normal));
        Attribute(2, 4, Gl.Byte, 1, sizeof(Vertex), nameof(Vertex.ShadeR));
        Attribute(3, 4, Gl.Byte, 0, sizeof(Vertex), nameof(Vertex.JointA));
        Attribute(4, 1, Gl.Float, 0, sizeof(Vertex), nameof(Vertex.Weight));
        for (uint i = 5; i <= 10; i++)
        {
            Gl.EnableVertexAttribArray(i);
            // These advance once for each copy, not for each vertex. Draw sets where they point,
            // since that changes with every call.
            Gl.VertexAttribDivisor(i, 1);
        }
    }

    static void Attribute(uint place, int size, uint kind, byte asShare, int stride, string field)
    {
        Gl.EnableVertexAttribArray(place);
        Gl.VertexAttribPointer(place, size, kind, asShare, stride, Marshal.OffsetOf<Vertex>(field));
    }

    /// <summary>Draws copies that lie in the bound buffer from a byte on.</summary>
    public void Draw(nint from, int copies)
    {
        // Binding the array leaves the array buffer as it was, so the pointers below refer to the
        // copies that the caller has bound.
        Gl.BindVertexArray(array);
        Gl.VertexAttribPointer(5, 4, Gl.Float, 0, Copy.Size, from);
        Gl.VertexAttribPointer(6, 4, Gl.Float, 0, Copy.Size, from + 16);
        Gl.VertexAttribPointer(7, 4, Gl.Float, 0, Copy.Size, from + 32);
        Gl.VertexAttribPointer(8, 4, Gl.Byte, 1, Copy.Size, from + 48);
        Gl.VertexAttribPointer(9, 4, Gl.Byte, 1, Copy.Size, from + 52);
        Gl.VertexAttribPointer(10, 3, Gl.UShort, 0, Copy.Size, from + 56);
        Gl.DrawElementsInstanced(Gl.Triangles, count, indexKind, 0, copies);
        FrameCost.Count(count / 3 * copies);
    }

    public Waiting Waiting(Pass pass) => waiting[(int)pass] ??= new();

    public void Dispose()
    {
        // The finalizer also comes here, on a thread without a graphics context, so the ids are
        // only handed to GpuWaste.
        GC.SuppressFinalize(this);
        GpuWaste.Add(GpuWaste.Thing.Buffer, vertices);
        GpuWaste.Add(GpuWaste.Thing.Buffer, indices);
        GpuWaste.Add(GpuWaste.Thing.VertexArray, array);
    }
}
