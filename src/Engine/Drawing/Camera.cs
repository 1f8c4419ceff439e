namespace Engine;

/// <summary>
/// Draws what it sees, from where its object stands. Several draw one after another, the lowest depth first.
/// </summary>
public sealed partial class Camera : Component
{
    public float Depth;
    public Layers Sees = Layers.All;
    public ClearMode Clear = ClearMode.Sky;
    public Colour Background = Colour.Black;

    /// <summary>From the lower to the upper edge of the picture.</summary>
    public float FieldOfViewDegrees = 52;

    public bool Orthographic;

    /// <summary>Half the height of what is seen without perspective.</summary>
    public float OrthographicSize = 5;

    public float Near = 1, Far = 600;

    /// <summary>Moves the picture in halves of its size, without changing the view.</summary>
    public Vector2 Shift;

    /// <summary>How far the ground sinks with the square of the distance.</summary>
    public float GroundDrop;

    /// <summary>Hills and bends of a road that is flat and straight for everybody but the eye. None: it is so for the eye too.</summary>
    public Winding? Winding;

    /// <summary>Draws into this instead of into the window.</summary>
    public Texture? Target;

    /// <summary>What must never be hidden: scenery that comes between it and the camera opens round the line of sight.</summary>
    public Vector3? Subject;

    public ImageEffect? Effect;

    /// <summary>Something lies before the whole window. What stands in the picture is made ready behind it, but not drawn.</summary>
    internal bool IsCovered;

    /// <summary>Instead of the light of the place, and without shadows.</summary>
    public Lighting? Light;

    /// <summary>Nothing that was drawn before it shows through.</summary>
    internal bool FillsPicture => Clear is ClearMode.Sky or ClearMode.Colour;

    /// <summary>After it has drawn, in each frame.</summary>
    public event Action? Drawn;

    internal void TellDrawn() => Drawn?.Invoke();

    /// <summary>The lowest one that shows the sky in the window.</summary>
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
