namespace Engine.Desktop;

/// <summary>Making textures and putting them where the shaders look for them.</summary>
static unsafe class GlTexture
{
    /// <summary>An empty one, bound to its unit to be filled. Beyond its edges the last pixels go on.</summary>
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

    /// <summary>Of the one that was bound last.</summary>
    public static void Set(uint setting, uint value) => Gl.TexParameteri(Gl.Texture2D, setting, (int)value);
}
