/*
 * Keeps one label with a smoothed frame time on a canvas of its own. Setting Shown creates the
 * object if none is alive, even for false, and then switches it on or off. OnCreate builds the
 * canvas and the label, and OnUpdate refreshes the number and fits the size to the window.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows the frame time and the frames per second, in the upper left corner, over everything.</summary>
public sealed class FPSDisplay : Component
{
    const int OverTheConsole = 29500;
    const float Part = 0.02f, Smoothing = 0.1f;

    static readonly PerGame<GameObject?> display = new(static () => null);

    float deltaTime;
    Canvas canvas = null!;
    Text label = null!;

    public static bool Shown
    {
        get => display.Value is { Alive: true, On: true };
        set
        {
            if (display.Value is not { Alive: true }) display.Value = Scene.Add<FPSDisplay>(nameof(FPSDisplay)).Object;
            display.Value.On = value;
        }
    }

    public override void OnCreate()
    {
        // Without this, loading a scene would remove the display.
        Object.SurvivesLoads = true;
        var surface = Object.Add(new GameObject("Canvas") { Layer = Layers.UI });
        canvas = surface.Add<Canvas>(static c => c.SortingOrder = OverTheConsole);
        var words = Kit.Text("Frame", "", Theme.Body.In(new Colour(0, 0, 0.5f)), TopLeft);
        surface.Add(words);
        label = words.Get<Text>()!;
    }

    public override void OnUpdate()
    {
        // Goes a tenth of the way to the newest step, which softens single peaks: from 0, steady
        // steps of 20 ms give 2, then 3.8.
        deltaTime += (Time.RealStep - deltaTime) * Smoothing;
        // The text is 2 percent of the window's height, in whole pixels.
        float size = MathF.Floor(Screen.Height * Part) / canvas.Scale;
        label.Object.Wide(Top, 0, size);
        label.Size = size;
        label.Write($"{deltaTime * 1000:0.0} ms ({1 / deltaTime:0} fps)");
    }
}
