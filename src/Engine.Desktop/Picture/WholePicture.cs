namespace Engine.Desktop;

/// <summary>Draws over the whole target: the sky, or an effect on a finished picture.</summary>
sealed unsafe class WholePicture
{
    // The shaders compute the corners themselves, but the driver needs a layout to draw anything.
    readonly uint empty = Gl.Make(Gl.GenVertexArrays);

    public void Draw(ShaderProgram program, uint picture, RenderTarget target)
    {
        target.Use();
        GlTexture.Bind(TextureUnits.Picture, picture);
        Draw(program);
    }

    /// <summary>Draws over the current target.</summary>
    public void Draw(ShaderProgram program)
    {
        Draw(program, firstCorner: 0);
        FrameCost.Count(1);
    }

    /// <summary>Draws a triangle without any area, because the shaders know only the first three corners. The driver still changes to the program.</summary>
    public void DrawNothing(ShaderProgram program) => Draw(program, firstCorner: 3);

    void Draw(ShaderProgram program, int firstCorner)
    {
        program.Use();
        Gl.BindVertexArray(empty);
        Gl.DrawArrays(Gl.Triangles, firstCorner, 3);
        Gl.BindVertexArray(0);
    }
}
