namespace Engine;

/// <summary>Marks a graphic that covers the whole window. While it and the groups round it are opaque, the world behind it is not drawn.</summary>
public sealed class Curtain : Component
{
    /// <summary>How many cameras, in drawing order, can be skipped because what they draw into the window would be covered.</summary>
    internal static int Covers(List<Camera> turns)
    {
        int covered = 0;
        for (int i = 0; i < turns.Count; i++)
            if (turns[i] is { Target: null, FillsPicture: true }) covered = i;
        foreach (var component in Scene.Running<Curtain>())
            if (component is Curtain { IsShut: true } curtain) covered = Math.Max(covered, curtain.CamerasBehind(turns));
        return covered;
    }

    int CamerasBehind(List<Camera> turns)
    {
        if (Canvas.Of(Object) is not { Space: CanvasSpace.Screen } canvas) return 0;
        while (canvas.IsNested) canvas = Canvas.Of(canvas.Object.Parent!)!;
        if (!canvas.Camera.Alive) return turns.Count;
        return canvas.Camera is { Target: null } camera ? Math.Max(0, turns.IndexOf(camera)) : 0;
    }

    bool IsShut
    {
        get
        {
            if (Object.Get<Graphic>() is not { Enabled: true, Colour.A: >= 1 }) return false;
            for (var above = Object; above is not null; above = above.Parent)
                if (above.Get<CanvasGroup>() is { Enabled: true, Alpha: < 1 }) return false;
            return true;
        }
    }
}
