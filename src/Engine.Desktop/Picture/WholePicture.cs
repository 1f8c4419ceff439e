namespace Engine.Desktop;

/// <summary>Draws over the whole target: the sky, and effects on a finished picture.</summary>
sealed unsafe class WholePicture
{
    // The shaders make the corners up, but the driver draws nothing without a layout.
    readonly uint empty = Gl.Make(Gl.GenVertexArrays);

    public void Draw(ShaderProgram program, uint picture, RenderTarget target)
    {
        target.Use();
        GlTexture.Bind(TextureUnits.Picture, picture);
        Draw(program);
    }

    /// <summary>Into the target in use.</summary>
    public void Draw(ShaderProgram program)
    {
        program.Use();
        Gl.BindVertexArray(empty);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
        FrameCost.Count(1);
        Gl.BindVertexArray(0);
    }
}
