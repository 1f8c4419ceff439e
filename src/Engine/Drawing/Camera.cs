namespace Engine;

/// <summary>
/// Draws what is seen from its object. If there are several cameras, they draw one after another, the one with the lowest depth first.
/// </summary>
public sealed partial class Camera : Component
{
    public float Depth;
    public Layers Sees = Layers.All;
    public ClearMode Clear = ClearMode.Sky;
    public Colour Background = Colour.Black;

    /// <summary>The field of view (FOV) from the lower to the upper edge of the picture.</summary>
    public float FieldOfViewDegrees = 52;

    public bool Orthographic;

    /// <summary>Half the height of the view, in metres, for an orthographic camera.</summary>
    public float OrthographicSize = 5;

    public float Near = 1, Far = 600;

    /// <summary>Moves the picture sideways or up, in halves of its size. The perspective stays the same.</summary>
    public Vector2 Shift;

    /// <summary>Lets the ground sink in the distance: by this many metres times the square of the distance.</summary>
    public float GroundDrop;

    /// <summary>Shows a road with hills and bends although it is flat and straight in the world. Null shows it as it is.</summary>
    public Winding? Winding;

    /// <summary>The texture to draw into. Null draws into the window.</summary>
    public Texture? Target;

    /// <summary>A place that must stay visible. Scenery between it and the camera gets a hole there.</summary>
    public Vector3? Subject;

    public ImageEffect? Effect;

    /// <summary>Whether the interface covers the whole window. Then nothing is drawn, but what the picture needs is still prepared.</summary>
    internal bool IsCovered;

    /// <summary>The light for this camera's picture, without shadows. Null uses the light of the place.</summary>
    public Lighting? Light;

    /// <summary>Whether it covers everything that was drawn before it.</summary>
    internal bool FillsPicture => Clear is ClearMode.Sky or ClearMode.Colour;

    /// <summary>Called in each frame after the camera has drawn.</summary>
    public event Action? Drawn;

    internal void TellDrawn() => Drawn?.Invoke();

    /// <summary>The camera that shows the world: the one with the lowest depth that draws a sky into the window.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? main = null;
            foreach (var component in Scene.Running<Camera>())
                if (component is Camera { Clear: ClearMode.Sky, Target: null } camera && (main is null || camera.Depth < main.Depth)) main = camera;
            return main;
        }
    }
}
