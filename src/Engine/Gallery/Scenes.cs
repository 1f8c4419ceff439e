namespace Engine;

/// <summary>
/// A family of scenes for the browser. Each [Scene] method sets up what it shows and offers buttons for its steps and
/// sliders for its numbers.
/// </summary>
public abstract class Scenes
{
    internal Stage Stage = null!;

    /// <summary>Puts a copy of a template, or a fresh object, on the stage; parts of a screen go to its canvas.</summary>
    protected GameObject Show(GameObject o, Vector3? at = null) => Stage.Show(o, at);

    /// <summary>Where the camera stands and what it looks at.</summary>
    protected void View(Vector3 from, Vector3 at, float fieldOfViewDegrees = 40) => Stage.View(from, at, fieldOfViewDegrees);

    protected Camera Camera => Stage.Camera;

    /// <summary>How long the scene plays before its picture is taken.</summary>
    protected float Seconds { set => Stage.Seconds = value; }

    /// <summary>Its picture shows so many moments side by side, the last one at its end.</summary>
    protected (int Count, float SecondsApart) Moments { set => Stage.Moments = value; }

    /// <summary>Of its picture, in pixels.</summary>
    protected (int Width, int Height) Size { set => Stage.Size = value; }

    protected void Step(string label, Action step) => Stage.Steps.Add(new(label, step));

    protected void Slider(string label, float min, float max, float value, Action<float> set)
    {
        set(value);
        Stage.Sliders.Add(new(label, min, max, value, set));
    }
}
