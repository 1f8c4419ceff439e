using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

static unsafe class PictureFile
{
    /// <summary>The pixels of a PNG or JPEG file. If the file is broken, an error is logged and the result is one transparent pixel.</summary>
    public static Picture Unpack(byte[] file)
    {
        var image = Raylib.LoadImageFromMemory(file[0] == 0x89 ? ".png" : ".jpg", file);
        try
        {
            if (!Raylib.IsImageValid(image))
            {
                Log.Error("A picture could not be unpacked");
                return new(1, 1);
            }
            Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
            var picture = new Picture(image.Width, image.Height);
            Marshal.Copy((nint)image.Data, picture.Pixels, 0, picture.Pixels.Length);
            return picture;
        }
        finally
        {
            Raylib.UnloadImage(image);
        }
    }
}
