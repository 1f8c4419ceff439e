namespace Engine.Desktop;

/// <summary>The pictures with all letters and all icons, on the graphics card.</summary>
sealed unsafe class CanvasAtlases
{
    readonly uint letters = GlTexture.Make(TextureUnits.Letters, Gl.Linear), icons = GlTexture.Make(TextureUnits.Icons, Gl.Linear);
    int letterRoom;

    /// <summary>Made behind whatever the game shows first; none once the graphics card has them.</summary>
    Task<byte[][]>? freshIcons = Task.Run(IconAtlas.Make);

    /// <summary>Sends what is new, and puts both where the shaders look for them.</summary>
    public void Use(bool needsIcons)
    {
        GlTexture.Bind(TextureUnits.Letters, letters);
        if (letterRoom != LetterAtlas.Height) MakeRoom();
        if (LetterAtlas.Waiting.Count > 0) SendLetters();
        GlTexture.Bind(TextureUnits.Icons, icons);
        // Whoever needs an icon before they are painted has to wait.
        if (freshIcons is not null && (needsIcons || freshIcons.IsCompleted)) SendIcons(freshIcons.GetAwaiter().GetResult());
    }

    void MakeRoom()
    {
        letterRoom = LetterAtlas.Height;
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        fixed (byte* empty = new byte[LetterAtlas.Width * letterRoom])
            Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.R8, LetterAtlas.Width, letterRoom, 0, Gl.Red, Gl.Byte, empty);
    }

    static void SendLetters()
    {
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        foreach (var letter in LetterAtlas.Waiting)
            fixed (byte* distances = letter.Distances)
                Gl.TexSubImage2D(Gl.Texture2D, 0, letter.X, letter.Y, letter.Width, letter.Height, Gl.Red, Gl.Byte, distances);
        LetterAtlas.Waiting.Clear();
    }

    void SendIcons(byte[][] levels)
    {
        for (int i = 0; i < levels.Length; i++)
            fixed (byte* pixels = levels[i])
                Gl.TexImage2D(Gl.Texture2D, i, (int)Gl.Rgba8, IconAtlas.Width >> i, IconAtlas.Height >> i, 0, Gl.Rgba, Gl.Byte, pixels);
        GlTexture.Set(Gl.MaxLevel, (uint)levels.Length - 1);
        GlTexture.Set(Gl.MinFilter, Gl.LinearMipmapLinear);
        freshIcons = null;
    }
}
