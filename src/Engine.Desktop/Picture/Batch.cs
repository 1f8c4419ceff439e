namespace Engine.Desktop;

/// <summary>Copies gathered by mesh, so that forty zebras are one call to the graphics card.</summary>
sealed unsafe class Batch(Pass pass)
{
    // Animals first and the ground after them: what they hide is never worked out.
    readonly Comparison<GpuMesh> animalsFirst = (a, b) => b.Waiting(pass).Movement - a.Waiting(pass).Movement;
    readonly List<GpuMesh> meshes = [];
    uint buffer;
    int room;

    public bool IsEmpty => meshes.Count == 0;

    public void Add(GpuMesh mesh, in Copy copy, bool mirrored)
    {
        var waiting = mesh.Waiting(pass);
        if (waiting.IsEmpty) meshes.Add(mesh);
        waiting.Add(copy, mirrored, mesh.MovementOf(copy));
    }

    /// <summary>Draws everything that was added, and forgets it unless it is to be drawn again.</summary>
    public void Draw(MeshShaders shaders, bool keep = false)
    {
        if (meshes.Count == 0) return;
        meshes.Sort(animalsFirst);
        Send();
        nint from = 0;
        Movement? used = null;
        foreach (var mesh in meshes)
        {
            var waiting = mesh.Waiting(pass);
            if (waiting.Movement != used) shaders.Use(waiting.Movement);
            used = waiting.Movement;
            DrawCopies(mesh, waiting.Plain, ref from);
            if (waiting.Mirrored.Count == 0) continue;
            Gl.FrontFace(Gl.CounterClockwise);
            DrawCopies(mesh, waiting.Mirrored, ref from);
            Gl.FrontFace(Gl.Clockwise);
        }
        Gl.BindVertexArray(0);
        if (keep) return;
        foreach (var mesh in meshes) mesh.Waiting(pass).Clear();
        meshes.Clear();
    }

    static void DrawCopies(GpuMesh mesh, CopyList copies, ref nint from)
    {
        if (copies.Count == 0) return;
        mesh.Draw(from, copies.Count);
        from += copies.Count * Copy.Size;
    }

    void Send()
    {
        int total = 0;
        foreach (var mesh in meshes) total += mesh.Waiting(pass).Plain.Count + mesh.Waiting(pass).Mirrored.Count;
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
            Send(mesh.Waiting(pass).Plain, ref to);
            Send(mesh.Waiting(pass).Mirrored, ref to);
        }
    }

    static void Send(CopyList copies, ref nint to)
    {
        if (copies.Count == 0) return;
        fixed (Copy* start = copies.All) Gl.BufferSubData(Gl.ArrayBuffer, to, copies.Count * Copy.Size, start);
        to += copies.Count * Copy.Size;
    }
}
