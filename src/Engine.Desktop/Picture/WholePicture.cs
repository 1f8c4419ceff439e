namespace Engine.Desktop;

/// <summary>Draws over the whole target, for effects on a finished picture.</summary>
sealed unsafe class WholePicture
{
    readonly uint empty;

    public WholePicture()
    {
        uint id;
        Gl.GenVertexArrays(1, &id);
        empty = id;
    }

    public void Draw(ShaderProgram program, uint picture, RenderTarget target)
    {
        target.Use();
        Gl.ActiveTexture(Gl.Texture0 + TextureUnits.Picture);
        Gl.BindTexture(Gl.Texture2D, picture);
        program.Use();
        Gl.BindVertexArray(empty);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
        FrameCost.Count(1);
        Gl.BindVertexArray(0);
    }
}
