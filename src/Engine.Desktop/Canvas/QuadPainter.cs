namespace Engine.Desktop;

/// <summary>Sends the quads of a picture to the graphics card at once and draws them in order.</summary>
sealed unsafe class QuadPainter
{
    const int Corners = 24; // Four strips of two triangles, for boxes that leave their middle out.
    const uint Vectors = 7, Colours = 4;

    readonly ShaderProgram[] programs;
    readonly int[] sizes;
    readonly CanvasAtlases atlases = new();
    readonly uint layout, buffer;

    public QuadPainter()
    {
        programs = [.. Enum.GetNames<QuadList.Program>().Select(name => new ShaderProgram("canvas.vert", "canvas.frag", "#define " + name.ToUpperInvariant()))];
        sizes = [.. programs.Select(p => p.Place("size"))];
        uint id;
        Gl.GenVertexArrays(1, &id);
        layout = id;
        Gl.GenBuffers(1, &id);
        buffer = id;
        Gl.BindVertexArray(layout);
        for (uint i = 0; i < Vectors + Colours; i++)
        {
            Gl.EnableVertexAttribArray(i);
            Gl.VertexAttribDivisor(i, 1);
        }
        Gl.BindVertexArray(0);
    }

    /// <summary>Into the target in use.</summary>
    public void Draw(QuadList list, int width, int height, bool behindWorld)
    {
        if (list.Count == 0) return;
        atlases.Use(NeedsIcons(list));
        Send(list.Quads);
        Gl.Enable(Gl.Blend);
        Gl.BlendFuncSeparate(Gl.One, Gl.OneMinusSourceAlpha, Gl.One, Gl.OneMinusSourceAlpha);
        Gl.Disable(Gl.CullFaces);
        if (behindWorld) Gl.Enable(Gl.DepthTest);
        else Gl.Disable(Gl.DepthTest);
        Gl.DepthMask(0);

        for (int i = 0; i < list.Runs.Count; i++)
        {
            var run = list.Runs[i];
            int end = i + 1 < list.Runs.Count ? list.Runs[i + 1].First : list.Count;
            programs[(int)run.Program].Use();
            Gl.Uniform4f(sizes[(int)run.Program], width, height, 0, 0);
            if (run.Picture is { } picture)
            {
                uint texture = GpuTexture.Of(picture).Id;
                Gl.ActiveTexture(Gl.Texture0 + TextureUnits.Picture);
                Gl.BindTexture(Gl.Texture2D, texture);
            }
            PointTo(run.First);
            Gl.DrawArraysInstanced(Gl.Triangles, 0, Corners, end - run.First);
            FrameCost.Count((end - run.First) * 2);
        }
        Gl.BindVertexArray(0);
        Gl.DepthMask(1);
        Gl.Disable(Gl.Blend);
    }

    static bool NeedsIcons(QuadList list)
    {
        foreach (ref readonly var quad in list.Quads)
            if (quad.Kind == (float)QuadKind.Icon) return true;
        return false;
    }

    void Send(ReadOnlySpan<Quad> quads)
    {
        Gl.BindVertexArray(layout);
        Gl.BindBuffer(Gl.ArrayBuffer, buffer);
        // Fresh room each time, or the driver would wait until the last picture is through with the old one.
        fixed (Quad* start = quads) Gl.BufferData(Gl.ArrayBuffer, quads.Length * Quad.Size, start, Gl.StreamDraw);
    }

    // OpenGL 3.3 cannot begin with a later copy, so the attributes are moved instead.
    static void PointTo(int quad)
    {
        nint from = quad * Quad.Size;
        for (uint i = 0; i < Vectors; i++) Gl.VertexAttribPointer(i, 4, Gl.Float, 0, Quad.Size, from + (nint)i * 16);
        for (uint i = 0; i < Colours; i++) Gl.VertexAttribPointer(Vectors + i, 4, Gl.Byte, 1, Quad.Size, from + (nint)Vectors * 16 + (nint)i * 4);
    }
}
