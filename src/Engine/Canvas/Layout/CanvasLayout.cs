namespace Engine;

/// <summary>Lays all canvases out before they are drawn, and only when something has changed.</summary>
static class CanvasLayout
{
    /// <summary>Rises with every change that may move a box.</summary>
    public static int Changes;

    public static Vector2 Window = new(720, 1280);

    /// <summary>Pixels at the upper and lower edge that the device covers.</summary>
    public static float SafeTop, SafeBottom;
}
