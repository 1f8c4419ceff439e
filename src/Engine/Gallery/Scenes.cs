namespace Engine;

/// <summary>
/// A family of scenes for the browser. Each method marked with [Scene] builds what it shows, with buttons for its steps and sliders for its
/// numbers.
/// </summary>
public abstract class Scenes
{
    internal Stage Stage = null!;

    /// <summary>Puts a copy of a template, or a new object, on the stage. Parts of a screen are put on its canvas.</summary>
    protected GameObject Show(GameObject o, Vector3? at = null) => Stage.Show(o, at);

    /// <summary>Sets where the camera stands and what it looks at.</summary>
    protected void View(Vector3 from, Vector3 at, float fieldOfViewDegrees = 40) => Stage.View(from, at, fieldOfViewDegrees);

    protected Camera Camera => Stage.Camera;

    /// <summary>How many seconds the scene plays before its picture is taken.</summary>
    protected float Seconds { set => Stage.Seconds = value; }

    /// <summary>Lets the scene's picture show several moments side by side. The last one is at the end of the scene.</summary>
    protected (int Count, float SecondsApart) Moments { set => Stage.Moments = value; }

    /// <summary>The size of the scene's picture, in pixels.</summary>
    protected (int Width, int Height) Size { set => Stage.Size = value; }

    protected void Step(string label, Action step) => Stage.Steps.Add(new(label, step));

    protected void Slider(string label, float min, float max, float value, Action<float> set)
    {
        set(value);
        Stage.Sliders.Add(new(label, min, max, value, set));
    }
}
