namespace Engine.Desktop;

/// <summary>The textures with all letters and all icons, on the graphics card.</summary>
sealed unsafe class CanvasAtlases
{
    readonly uint letters = GlTexture.Make(TextureUnits.Letters, Gl.Linear), icons = GlTexture.Make(TextureUnits.Icons, Gl.Linear);
    int letterVersion = -1;

    /// <summary>The painted icons. Painting them begins at once, and goes on in the background while the game shows its first picture.</summary>
    readonly Task<Stream> painted = Task.Run(IconAtlas.Open);

    readonly byte[] icon = new byte[IconAtlas.BytesOfIcon];
    int iconRoom, iconsSent;

    /// <summary>Sends new letters and icons to the graphics card, and binds both textures for the shaders.</summary>
    public void Use()
    {
        GlTexture.Bind(TextureUnits.Letters, letters);
        if (letterVersion != LetterAtlas.Version) MakeRoomForLetters();
        if (LetterAtlas.Waiting.Count > 0) SendLetters();
        GlTexture.Bind(TextureUnits.Icons, icons);
        if (iconRoom != IconAtlas.Height) MakeRoomForIcons();
        while (iconsSent < IconAtlas.Shown.Count) SendIcon(IconAtlas.Shown[iconsSent++]);
    }

    void MakeRoomForLetters()
    {
        const int strip = 64;
        letterVersion = LetterAtlas.Version;
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.R8, LetterAtlas.Width, LetterAtlas.Height, 0, Gl.Red, Gl.Byte, null);
        fixed (byte* empty = new byte[LetterAtlas.Width * strip])
            for (int y = 0; y < LetterAtlas.Height; y += strip) Gl.TexSubImage2D(Gl.Texture2D, 0, 0, y, LetterAtlas.Width, strip, Gl.Red, Gl.Byte, empty);
    }

    static void SendLetters()
    {
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        foreach (var letter in LetterAtlas.Waiting)
            fixed (byte* distances = letter.Distances)
                Gl.TexSubImage2D(Gl.Texture2D, 0, letter.X, letter.Y, letter.Width, letter.Height, Gl.Red, Gl.Byte, distances);
        LetterAtlas.Waiting.Clear();
    }

    void MakeRoomForIcons()
    {
        (iconRoom, iconsSent) = (IconAtlas.Height, 0);
        for (int i = 0; i < IconAtlas.Levels; i++)
            Gl.TexImage2D(Gl.Texture2D, i, (int)Gl.Rgba8, IconAtlas.Width >> i, iconRoom >> i, 0, Gl.Rgba, Gl.Byte, null);
        GlTexture.Set(Gl.MaxLevel, IconAtlas.Levels - 1);
        GlTexture.Set(Gl.MinFilter, Gl.LinearMipmapLinear);
    }

    // Waits if the icons have not been painted yet.
    void SendIcon(IconAtlas.Entry entry)
    {
        var all = painted.GetAwaiter().GetResult();
        all.Position = (long)entry.Icon * icon.Length;
        all.ReadExactly(icon);
        fixed (byte* pixels = icon)
        {
            byte* copy = pixels;
            for (int i = 0; i < IconAtlas.Levels; copy += IconAtlas.BytesOf(i++))
            {
                int level = i - entry.FirstCopy, size = IconAtlas.Cell >> i;
                if (level >= 0) Gl.TexSubImage2D(Gl.Texture2D, level, entry.X >> level, entry.Y >> level, size, size, Gl.Rgba, Gl.Byte, copy);
            }
        }
    }
}
