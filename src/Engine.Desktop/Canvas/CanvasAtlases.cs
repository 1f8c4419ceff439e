namespace Engine.Desktop;

/// <summary>The pictures with all letters and all icons, on the graphics card.</summary>
sealed unsafe class CanvasAtlases
{
    readonly uint letters = GlTexture.Make(TextureUnits.Letters, Gl.Linear), icons = GlTexture.Make(TextureUnits.Icons, Gl.Linear);
    int letterRoom;

    /// <summary>Painted behind whatever the game shows first; none once the graphics card has them.</summary>
    Task<Stream>? painted = Task.Run(IconAtlas.Open);

    /// <summary>Holds one row of icons at a time.</summary>
    byte[] row = [];

    int iconRows;

    /// <summary>Sends what is new, and puts both where the shaders look for them.</summary>
    public void Use(bool needsIcons)
    {
        GlTexture.Bind(TextureUnits.Letters, letters);
        if (letterRoom != LetterAtlas.Height) MakeRoom();
        if (LetterAtlas.Waiting.Count > 0) SendLetters();
        GlTexture.Bind(TextureUnits.Icons, icons);
        // Whoever needs an icon before they are here has to wait. Until then they come a row a frame, so that nothing stumbles.
        while (painted is not null && (needsIcons || painted.IsCompleted))
        {
            SendIconRow(painted.GetAwaiter().GetResult());
            if (!needsIcons) break;
        }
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

    void SendIconRow(Stream from)
    {
        if (iconRows == 0) MakeRoomForIcons();
        for (int i = 0; i < IconAtlas.Levels; i++)
        {
            from.ReadExactly(row, 0, IconAtlas.BytesOfRow(i));
            int height = IconAtlas.Cell >> i;
            fixed (byte* pixels = row)
                Gl.TexSubImage2D(Gl.Texture2D, i, 0, iconRows * height, IconAtlas.Width >> i, height, Gl.Rgba, Gl.Byte, pixels);
        }
        if (++iconRows < IconAtlas.Rows) return;
        from.Dispose();
        (painted, row) = (null, []);
    }

    void MakeRoomForIcons()
    {
        row = new byte[IconAtlas.BytesOfRow(0)];
        for (int i = 0; i < IconAtlas.Levels; i++)
            Gl.TexImage2D(Gl.Texture2D, i, (int)Gl.Rgba8, IconAtlas.Width >> i, IconAtlas.Height >> i, 0, Gl.Rgba, Gl.Byte, null);
        GlTexture.Set(Gl.MaxLevel, IconAtlas.Levels - 1);
        GlTexture.Set(Gl.MinFilter, Gl.LinearMipmapLinear);
    }
}
