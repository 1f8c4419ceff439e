namespace Engine.Desktop;

/// <summary>Draws the canvases. Those in the world and those in front of a camera are drawn with that camera, all others on top of everything.</summary>
sealed class CanvasPainter
{
    readonly CanvasRecorder recorder = new();
    readonly QuadPainter painter = new();

    /// <summary>Draws the canvases that belong to a camera into the current target. Things in front of them hide them.</summary>
    public void DrawInWorld(Camera camera, int width, int height)
    {
        var clip = camera.View * camera.Lens(width / (float)height);
        do
        {
            recorder.Begin();
            foreach (var canvas in Canvases.InOrder())
            {
                if (canvas.Space == CanvasSpace.World) RecordWorld(canvas, camera, clip, new(width, height));
                else if (canvas.Camera == camera) RecordScreen(canvas, width, height, canvas.DepthIn(clip));
            }
        }
        while (recorder.LacksLetters);
        painter.Draw(recorder.Pen.List, width, height, behindWorld: true);
    }

    /// <summary>Draws the canvases that lie in front of all cameras. Called once a frame.</summary>
    public void DrawLast(int width, int height)
    {
        do
        {
            recorder.Begin();
            foreach (var canvas in Canvases.InOrder())
                if (canvas.Space == CanvasSpace.Screen && !canvas.Camera.Alive) RecordScreen(canvas, width, height, 0);
        }
        while (recorder.LacksLetters);
        painter.Draw(recorder.Pen.List, width, height, behindWorld: false);
    }

    // A photo may be smaller than the window for which the canvas was laid out, so the canvas is scaled.
    void RecordScreen(Canvas canvas, int width, int height, float depth)
    {
        float smaller = height / canvas.Pixels.Y;
        recorder.Record(canvas, canvas.ToWindow * Matrix3x2.CreateScale(smaller), depth, new(width, height));
    }

    void RecordWorld(Canvas canvas, Camera camera, in Matrix4x4 clip, Vector2 size)
    {
        const float nearest = -0.999f;
        if ((canvas.Object.Layer & camera.Sees) == 0) return;
        if (canvas.PlaceIn(camera, clip, size) is var (place, depth)) recorder.Record(canvas, place, canvas.InFront ? nearest : depth, size);
    }
}
