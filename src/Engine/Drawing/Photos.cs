namespace Engine;

/// <summary>
/// Takes photos. They show the frame that was drawn last, so call them at the end of a frame. Without a window they have the right size but
/// show only the sky.
/// </summary>
public static class Photos
{
    /// <summary>The middle of what the camera sees, as a square, without the marks for the player.</summary>
    public static Picture Take(Camera camera, int size)
    {
        if ((Cameras.Painter ?? Cameras.Photographer?.Invoke()) is not { } painter) return Sky(size, size);
        int width = (int)MathF.Round(size * MathF.Max(1, Screen.Width / (float)Screen.Height));
        int height = (int)MathF.Round(size * MathF.Max(1, Screen.Height / (float)Screen.Width));
        var sees = camera.Sees;
        camera.Sees &= ~Layers.Mark;
        var picture = painter.Photograph(camera, width, height);
        camera.Sees = sees;
        return picture.Cut((width - size) / 2, (height - size) / 2, size, size);
    }

    /// <summary>The whole window with everything in it.</summary>
    public static Picture TakeScreen() => Cameras.Painter?.ReadFrame() ?? Sky(Screen.Width, Screen.Height);

    static Picture Sky(int width, int height)
    {
        var picture = new Picture(width, height);
        var light = Environment.Current;
        for (int y = 0; y < height; y++)
        {
            var colour = Colour.Lerp(light.SkyTop, light.SkyHorizon, y / (float)height);
            for (int x = 0; x < width; x++)
            {
                var pixel = picture.Pixels.AsSpan((y * width + x) * 4, 4);
                (pixel[0], pixel[1], pixel[2], pixel[3]) = ((byte)(colour.R * 255), (byte)(colour.G * 255), (byte)(colour.B * 255), 255);
            }
        }
        return picture;
    }
}
