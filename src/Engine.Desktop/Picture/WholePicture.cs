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
        program.Use();
        Gl.BindVertexArray(empty);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
        FrameCost.Count(1);
        Gl.BindVertexArray(0);
    }
}
