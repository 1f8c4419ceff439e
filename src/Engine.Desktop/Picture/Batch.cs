namespace Engine.Desktop;

/// <summary>Copies gathered by mesh, so that forty zebras are one call to the graphics card.</summary>
sealed unsafe class Batch(Pass pass)
{
    readonly List<GpuMesh> meshes = [];
    uint buffer;
    int room;

    public bool IsEmpty => meshes.Count == 0;
    public int Draws { get; private set; }
    public int Triangles { get; private set; }

    public void Add(GpuMesh mesh, in Copy copy, bool mirrored)
    {
        if (CountOf(mesh) == 0) meshes.Add(mesh);
        mesh.Waiting(pass, mirrored).Add(copy);
    }

    /// <summary>Draws everything that was added, and forgets it unless it is to be drawn again.</summary>
    public void Draw(bool keep = false)
    {
        (Draws, Triangles) = (0, 0);
        if (meshes.Count == 0) return;
        Send();
        nint from = 0;
        foreach (var mesh in meshes)
        {
            DrawCopies(mesh, mesh.Waiting(pass, mirrored: false), ref from);
            if (mesh.Waiting(pass, mirrored: true) is not { Count: > 0 } mirrored) continue;
            Gl.FrontFace(Gl.CounterClockwise);
            DrawCopies(mesh, mirrored, ref from);
            Gl.FrontFace(Gl.Clockwise);
        }
        Gl.BindVertexArray(0);
        if (!keep) Clear();
    }

    void DrawCopies(GpuMesh mesh, CopyList copies, ref nint from)
    {
        if (copies.Count == 0) return;
        mesh.Draw(from, copies.Count);
        from += copies.Count * Copy.Size;
        Draws++;
        Triangles += mesh.Triangles * copies.Count;
    }

    void Clear()
    {
        foreach (var mesh in meshes)
        {
            mesh.Waiting(pass, mirrored: false).Clear();
            mesh.Waiting(pass, mirrored: true).Clear();
        }
        meshes.Clear();
    }

    int CountOf(GpuMesh mesh) => mesh.Waiting(pass, mirrored: false).Count + mesh.Waiting(pass, mirrored: true).Count;

    void Send()
    {
        int total = 0;
        foreach (var mesh in meshes) total += CountOf(mesh);
        if (buffer == 0)
        {
            uint id;
            Gl.GenBuffers(1, &id);
            buffer = id;
        }
        Gl.BindBuffer(Gl.ArrayBuffer, buffer);
        room = Math.Max(room, total * 2 * Copy.Size);
        // Fresh room each time, or the driver would wait until the last picture is through with the old one.
        Gl.BufferData(Gl.ArrayBuffer, room, null, Gl.StreamDraw);
        nint to = 0;
        foreach (var mesh in meshes)
        {
            Send(mesh.Waiting(pass, mirrored: false), ref to);
            Send(mesh.Waiting(pass, mirrored: true), ref to);
        }
    }

    static void Send(CopyList copies, ref nint to)
    {
        if (copies.Count == 0) return;
        fixed (Copy* start = copies.All) Gl.BufferSubData(Gl.ArrayBuffer, to, copies.Count * Copy.Size, start);
        to += copies.Count * Copy.Size;
    }
}
