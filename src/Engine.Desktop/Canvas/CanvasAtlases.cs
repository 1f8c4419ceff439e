namespace Engine.Desktop;

/// <summary>The pictures with all letters and all icons, on the graphics card.</summary>
sealed unsafe class CanvasAtlases
{
    readonly uint letters, icons;
    int letterRoom;

    /// <summary>Made behind whatever the game shows first; none once the graphics card has them.</summary>
    Task<byte[][]>? freshIcons = Task.Run(IconAtlas.Make);

    public CanvasAtlases()
    {
        uint* ids = stackalloc uint[2];
        Gl.GenTextures(2, ids);
        (letters, icons) = (ids[0], ids[1]);
    }

    static void Smooth(uint smaller)
    {
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)smaller);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, (int)Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, (int)Gl.ClampToEdge);
    }

    /// <summary>Sends what is new, and puts both where the shaders look for them.</summary>
    public void Use(bool needsIcons)
    {
        Gl.ActiveTexture(Gl.Texture0 + TextureUnits.Letters);
        Gl.BindTexture(Gl.Texture2D, letters);
        if (letterRoom != LetterAtlas.Height) MakeRoom();
        if (LetterAtlas.Waiting.Count > 0) SendLetters();
        Gl.ActiveTexture(Gl.Texture0 + TextureUnits.Icons);
        Gl.BindTexture(Gl.Texture2D, icons);
        // Whoever needs an icon before they are painted has to wait.
        if (freshIcons is not null && (needsIcons || freshIcons.IsCompleted)) SendIcons(freshIcons.GetAwaiter().GetResult());
    }

    void MakeRoom()
    {
        letterRoom = LetterAtlas.Height;
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        fixed (byte* empty = new byte[LetterAtlas.Width * letterRoom])
            Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.R8, LetterAtlas.Width, letterRoom, 0, Gl.Red, Gl.Byte, empty);
        Smooth(Gl.Linear);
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
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, levels.Length - 1);
        Smooth(Gl.LinearMipmapLinear);
        freshIcons = null;
    }
}
