using Engine.Desktop;

namespace Trovano;

/// <summary>
/// Puts pictures of scenes side by side, and the same pictures in grey below them. If you cannot recognise a world without its colours, it
/// needs more shapes of its own.
/// </summary>
static class Sheet
{
    const int Width = 180, Height = 320, InARow = 9, Gap = 6;

    public static int Make(string file, string[] names)
    {
        var scenes = names.SelectMany(static name => Gallery.Matching(name)).Distinct().ToArray();
        if (scenes.Length == 0)
        {
            Console.Error.WriteLine($"No scene is called {string.Join(" or ", names)}; ./play --scenes lists the scenes.");
            return 1;
        }
        int columns = Math.Min(InARow, scenes.Length), rows = (scenes.Length + InARow - 1) / InARow;
        var sheet = new Picture(columns * (Width + Gap) - Gap, 2 * rows * (Height + Gap) - Gap);
        Array.Fill<byte>(sheet.Pixels, 255);
        for (int i = 0; i < scenes.Length; i++)
        {
            Console.WriteLine(scenes[i].Name);
            var small = Shrunk(Shots.PictureOf(scenes[i]));
            int left = i % InARow * (Width + Gap), row = i / InARow;
            sheet.Lay(small, left, row * (Height + Gap));
            sheet.Lay(Grey(small), left, (rows + row) * (Height + Gap));
        }
        File.WriteAllBytes(file, sheet.ToPng());
        return 0;
    }

    /// <summary>A smaller copy of a picture. Each of its pixels is the average of those that it replaces.</summary>
    static Picture Shrunk(Picture picture)
    {
        var small = new Picture(Width, Height);
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
            {
                int left = x * picture.Width / Width, right = Math.Max(left + 1, (x + 1) * picture.Width / Width);
                int top = y * picture.Height / Height, bottom = Math.Max(top + 1, (y + 1) * picture.Height / Height);
                for (int colour = 0; colour < 4; colour++)
                {
                    int sum = 0;
                    for (int v = top; v < bottom; v++)
                        for (int u = left; u < right; u++) sum += picture.Pixels[(v * picture.Width + u) * 4 + colour];
                    small.Pixels[(y * Width + x) * 4 + colour] = (byte)(sum / ((right - left) * (bottom - top)));
                }
            }
        return small;
    }

    static Picture Grey(Picture picture)
    {
        var grey = new Picture(picture.Width, picture.Height, [.. picture.Pixels]);
        for (int i = 0; i < grey.Pixels.Length; i += 4)
        {
            var seen = grey.Pixels.AsSpan(i, 3);
            seen.Fill((byte)((seen[0] * 299 + seen[1] * 587 + seen[2] * 114) / 1000));
        }
        return grey;
    }
}
