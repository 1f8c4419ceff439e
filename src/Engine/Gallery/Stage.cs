/*
 * Holds one scene's objects under a single root, with a camera and a canvas ready before the
 * scene's method runs. SceneEntry.Open creates it after resetting the loop, and returns it even if
 * that method throws, so it may be only partly filled.
 */
namespace Engine;

/// <summary>What an open scene shows, and the buttons and sliders that it offers.</summary>
public sealed class Stage
{
    readonly GameObject canvas;

    internal Stage()
    {
        Root = Scene.Add(new GameObject("stage"));
        var eye = Root.Add(new GameObject("camera"));
        Camera = eye.Add<Camera>();
        canvas = Root.Add(new GameObject("canvas"));
        canvas.Add<UIRect>();
        canvas.Add<Canvas>(c => c.SortingOrder = 10);
        // Uses Camera, so it must come after the assignment above.
        View(new(0, 3, 9), new(0, 1.6f, 0), 40);
    }

    public GameObject Root { get; }
    public Camera Camera { get; }
    public float Seconds { get; internal set; } = 0.5f;
    public (int Count, float SecondsApart) Moments { get; internal set; } = (1, 0);
    public (int Width, int Height) Size { get; internal set; } = (720, 1280);
    public List<SceneStep> Steps { get; } = [];
    public List<SceneSlider> Sliders { get; } = [];

    internal GameObject Show(GameObject o, Vector3? at)
    {
        var parent = o.Get<UIRect>() is not null && o.Get<Canvas>() is null ? canvas : Root;
        // An object that already has a parent is copied and itself stays put, so callers must go
        // on with the returned object.
        if (o.Parent is not null) o = o.Copy(parent: parent);
        else parent.Add(o);
        if (at is { } place) o.Position = place;
        return o;
    }

    internal void View(Vector3 from, Vector3 at, float fieldOfViewDegrees)
    {
        Camera.Position = from;
        Camera.Object.LookAt(at);
        Camera.FieldOfViewDegrees = fieldOfViewDegrees;
    }
}

public readonly record struct SceneStep(string Label, Action Do);

/// <summary>
/// Scenes.Slider has already passed Value to Set once.
/// </summary>
public readonly record struct SceneSlider(string Label, float Min, float Max, float Value, Action<float> Set);
