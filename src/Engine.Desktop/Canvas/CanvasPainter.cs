namespace Engine.Desktop;

/// <summary>Draws the canvases: those of the world and those before a camera with it, the others over everything.</summary>
sealed class CanvasPainter
{
    readonly CanvasRecorder recorder = new();
    readonly QuadPainter painter = new();

    /// <summary>Among the things of the world, into the target in use: what stands in front hides them.</summary>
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

    /// <summary>In front of all cameras, once a frame.</summary>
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

    // A photo may be smaller than the window for which the canvas was laid out.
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
