namespace Engine.Desktop;

/// <summary>Sends all quads of a picture to the graphics card and draws them in order.</summary>
sealed unsafe class QuadPainter
{
    const int Corners = 24; // Four strips of two triangles, so that large boxes can leave out their middle.
    const uint Vectors = 7, Colours = 4;

    readonly ShaderProgram[] programs;
    readonly int[] sizes;
    readonly CanvasAtlases atlases = new();
    readonly StreamBuffer quads = new(Gl.ArrayBuffer);
    readonly uint layout = Gl.Make(Gl.GenVertexArrays);
    readonly uint noPicture = GlTexture.Make(TextureUnits.Picture, Gl.Linear);

    public QuadPainter()
    {
        var defines = Enum.GetNames<QuadList.Program>().Select(static name => $"#define {name.ToUpperInvariant()}");
        programs = [.. defines.Select(static define => new ShaderProgram("canvas.vert", "canvas.frag", define))];
        sizes = [.. programs.Select(p => p.Place("size"))];
        Gl.BindVertexArray(layout);
        for (uint i = 0; i < Vectors + Colours; i++)
        {
            Gl.EnableVertexAttribArray(i);
            Gl.VertexAttribDivisor(i, 1);
        }
        Gl.BindVertexArray(0);
        // A software driver compiles a shader separately for textures whose sides are powers of two. Most of ours are not, so this one is not either.
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Rgba8, 3, 3, 0, Gl.Rgba, Gl.Byte, null);
    }

    /// <summary>Draws the quads into the current target.</summary>
    public void Draw(QuadList list, int width, int height, bool behindWorld)
    {
        if (list.Count == 0) return;
        atlases.Use();
        Gl.BindVertexArray(layout);
        quads.Send(list.Quads);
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
            if (run.Program == QuadList.Program.Rare) GlTexture.Bind(TextureUnits.Picture, run.Picture is { } picture ? GpuTexture.Of(picture).Id : noPicture);
            PointTo(run.First);
            Gl.DrawArraysInstanced(Gl.Triangles, 0, Corners, end - run.First);
            FrameCost.Count((end - run.First) * 2);
        }
        Gl.BindVertexArray(0);
        Gl.DepthMask(1);
        Gl.Disable(Gl.Blend);
    }

    // OpenGL 3.3 cannot begin with a later copy, so the attributes begin at that one instead.
    static void PointTo(int quad)
    {
        nint from = quad * Quad.Size;
        for (uint i = 0; i < Vectors; i++, from += sizeof(Vector4)) Gl.VertexAttribPointer(i, 4, Gl.Float, 0, Quad.Size, from);
        for (uint i = 0; i < Colours; i++, from += sizeof(uint)) Gl.VertexAttribPointer(Vectors + i, 4, Gl.Byte, 1, Quad.Size, from);
    }
}
