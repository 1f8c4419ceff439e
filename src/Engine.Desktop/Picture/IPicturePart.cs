namespace Engine.Desktop;

/// <summary>Something that is drawn along with what the cameras see, such as the canvases of the interface.</summary>
interface IPicturePart
{
    /// <summary>Among the things of the world: what stands in front hides it. Nothing may be written to the depth.</summary>
    void DrawInWorld(in CameraView view);

    /// <summary>In front of everything that this camera has drawn.</summary>
    void DrawInFront(in CameraView view);

    /// <summary>In front of all cameras, once a frame.</summary>
    void DrawLast(int width, int height);
}

/// <summary>What a part needs to know of the camera that draws. The target is in use and as large as this says.</summary>
readonly record struct CameraView(Camera Camera, Matrix4x4 Clip, int Width, int Height);
