namespace Engine;

/// <summary>Lets all cameras draw, the one with the lowest depth first. Without a window nothing is drawn, but their events are still called.</summary>
static class Cameras
{
    static readonly List<Camera> turns = [];

    /// <summary>Draws into the window. Null when the game runs without one.</summary>
    public static IPainter? Painter;

    /// <summary>Makes a painter for photos that are taken between frames.</summary>
    public static Func<IPainter>? Photographer;

    /// <summary>Whether something is missing in this frame because it is still being made. It appears a moment later.</summary>
    public static bool LeavesOut;

    public static void Draw() => Draw(Portraits.InOneFrame);

    public static void Draw(int portraits)
    {
        turns.Clear();
        LeavesOut = false;
        foreach (var component in Scene.Running<Camera>())
            if (component is Camera camera) Insert(camera);
        if (Painter is null) NobodyIsSeen();
        Painter?.Begin();
        if (Painter is not null) Portraits.Draw(Painter, portraits);
        int covered = Curtain.Covers(turns);
        for (int i = 0; i < turns.Count; i++)
        {
            turns[i].IsCovered = i < covered;
            Painter?.Draw(turns[i]);
            turns[i].TellDrawn();
        }
        Painter?.End();
    }

    static void NobodyIsSeen()
    {
        foreach (var component in Scene.Running<Animator>())
            if (component is Animator animator) animator.Seen = false;
    }

    // Cameras of the same depth draw in the order in which they were added.
    static void Insert(Camera camera)
    {
        int place = turns.Count;
        while (place > 0 && turns[place - 1].Depth > camera.Depth) place--;
        turns.Insert(place, camera);
    }
}

interface IPainter
{
    void Begin();
    void Draw(Camera camera);
    void End();

    /// <summary>What the camera sees now, as pixels.</summary>
    Picture Photograph(Camera camera, int width, int height);

    /// <summary>The finished frame as pixels. Call it before the next frame begins.</summary>
    Picture ReadFrame();
}
