namespace Trovano;

/// <summary>
/// The camera in front of the rider's stage. It stands near for a new hat, and farther away if a drawer covers the lower part or a lasso turns
/// overhead.
/// </summary>
public sealed class StageEye : Component
{
    public const float FieldOfViewDegrees = 40;
    const float GlidesBy = 7;

    Vector3 usual, goal;
    float drawer;

    public override void OnCreate() => usual = goal = Object.LocalPosition;

    /// <summary>Moves the camera to a place that is measured from the rider's feet.</summary>
    /// <param name="besideDrawer">How high the drawer at the bottom of the picture is. In a wide window it is at the side instead, and the rider has
    /// the rest.</param>
    public void Look(Vector3 from, float besideDrawer = 0)
    {
        drawer = besideDrawer;
        var to = HatRewardScreen.Stage + from;
        // From the stage for new hats the camera jumps, and between two tabs it glides.
        if (goal == usual) Stand(to);
        goal = to;
    }

    public override void OnUpdate()
    {
        if (Object.LocalPosition != goal) Stand(Vector3.Lerp(Object.LocalPosition, goal, MathF.Min(1, GlidesBy * Time.RealStep)));
        LeaveRoom();
    }

    void LeaveRoom()
    {
        const float high = 1280;
        var window = new Vector2((float)Screen.Width / Screen.Height, 1) * high;
        var (scale, middle) = drawer > 0 && Canvas.IsWideShape(window.X / window.Y) ? WidePlace.Fit(Anchor.Left, 720, drawer, high, window) : (1, Vector2.Zero);
        var camera = Get<Camera>()!;
        camera.Shift = middle * 2 / window;
        camera.FieldOfViewDegrees = 2 * MathF.Atan(MathF.Tan(FieldOfViewDegrees * MathF.PI / 360) / scale) * 180 / MathF.PI;
    }

    public override void OnDisable()
    {
        drawer = 0;
        LeaveRoom();
        Stand(goal = usual);
    }

    /// <summary>Moves the camera alone. The scenery is its child, so that both are shown and hidden together, but it has to stay in place.</summary>
    void Stand(Vector3 at)
    {
        var by = at - Object.LocalPosition;
        Object.LocalPosition = at;
        foreach (var thing in Object.Children) thing.Position -= by;
    }
}
