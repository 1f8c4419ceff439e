namespace Engine.Desktop;

/// <summary>Creates textures and binds them where the shaders look for them.</summary>
static unsafe class GlTexture
{
    /// <summary>Creates an empty texture and binds it to this unit, to be filled. Beyond its edges the last pixels are repeated.</summary>
    public static uint Make(uint unit, uint filter)
    {
        uint texture = Gl.Make(Gl.GenTextures);
        Bind(unit, texture);
        Set(Gl.MinFilter, filter);
        Set(Gl.MagFilter, filter);
        Set(Gl.WrapS, Gl.ClampToEdge);
        Set(Gl.WrapT, Gl.ClampToEdge);
        return texture;
    }

    public static void Bind(uint unit, uint texture)
    {
        Gl.ActiveTexture(Gl.Texture0 + unit);
        Gl.BindTexture(Gl.Texture2D, texture);
    }

    /// <summary>Changes a setting of the texture that was bound last.</summary>
    public static void Set(uint setting, uint value) => Gl.TexParameteri(Gl.Texture2D, setting, (int)value);
}
