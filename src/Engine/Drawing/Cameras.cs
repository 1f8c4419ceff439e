namespace Engine;

/// <summary>Lets all cameras draw, the lowest depth first. Without a window nothing is drawn, but each still has its turn.</summary>
static class Cameras
{
    static readonly List<Camera> turns = [];

    /// <summary>Draws for a window; none when the game runs without one.</summary>
    public static IPainter? Painter;

    /// <summary>For photos that are taken while no frame is drawn.</summary>
    public static Func<IPainter>? Photographer;

    /// <summary>Something of this frame is not made yet and comes a moment later.</summary>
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

    // Equal depths keep their age's order.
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

    /// <summary>What a camera sees at this moment.</summary>
    Picture Photograph(Camera camera, int width, int height);

    /// <summary>The finished frame, before the next one begins.</summary>
    Picture ReadFrame();
}
