namespace Engine.Desktop;

/// <summary>Draws the canvases: those of the world and those before a camera with it, the others over everything.</summary>
sealed class CanvasPart : IPicturePart
{
    readonly CanvasRecorder recorder = new();
    readonly QuadPainter painter = new();

    public void DrawInWorld(in CameraView view)
    {
        recorder.Pen.List.Clear();
        foreach (var canvas in Canvases.InOrder())
        {
            if (canvas.Space == CanvasSpace.World) RecordWorld(canvas, view);
            else if (canvas.Camera == view.Camera) RecordScreen(canvas, view.Width, view.Height, canvas.DepthIn(view.Clip));
        }
        painter.Draw(recorder.Pen.List, view.Width, view.Height, behindWorld: true);
    }

    public void DrawInFront(in CameraView view) { }

    public void DrawLast(int width, int height)
    {
        recorder.Pen.List.Clear();
        foreach (var canvas in Canvases.InOrder())
            if (canvas.Space == CanvasSpace.Screen && !canvas.Camera.Alive) RecordScreen(canvas, width, height, 0);
        painter.Draw(recorder.Pen.List, width, height, behindWorld: false);
    }

    // A photo may be smaller than the window for which the canvas was laid out.
    void RecordScreen(Canvas canvas, int width, int height, float depth)
    {
        float smaller = height / canvas.Pixels.Y;
        recorder.Record(canvas, canvas.ToWindow * Matrix3x2.CreateScale(smaller), depth, new(width, height));
    }

    void RecordWorld(Canvas canvas, in CameraView view)
    {
        var size = new Vector2(view.Width, view.Height);
        if ((canvas.Object.Layer & view.Camera.Sees) != 0 && canvas.PlaceIn(view.Camera, view.Clip, size) is var (place, depth)) recorder.Record(canvas, place, depth, size);
    }
}
