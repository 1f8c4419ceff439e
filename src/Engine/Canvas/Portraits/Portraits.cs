namespace Engine;

/// <summary>
/// How a model is photographed: the direction to look from, in degrees, whether only its head is shown, the pixels of the picture's side, and
/// the outline's width in percent of the picture. Room is how much larger the picture is than its subject.
/// </summary>
public sealed record PortraitView(float Yaw = 28, float Pitch = 8, bool HeadOnly = true, int Pixels = 224, float Outline = 3.6f, float Room = 1.2f) : IShared
{
    internal int Bytes => Pixels * Pixels * 4;
}

/// <summary>Pictures of models for the interface, with the outline that icons have. Each is drawn once and kept while it is in use.</summary>
public static partial class Portraits
{
    /// <summary>How many portraits are drawn in one frame. A long album fills over several frames, so that none of them takes long.</summary>
    internal const int InOneFrame = 2;

    /// <summary>From this size on, a portrait is drawn only when it is first in sight. Of the islands on a map, one or two are.</summary>
    const int LargeBytes = 1 << 20;

    /// <summary>Above this, portraits that have been out of sight longest are removed from the graphics card: an album of all skins would fill it.</summary>
    const int MostBytes = 10 << 20;

    static readonly PerGame<Dictionary<string, Sprite>> known = new(() => []);

    /// <summary>Small portraits come first: a landscape takes as long as many faces.</summary>
    static readonly PerGame<PriorityQueue<Portrait, (int Bytes, int Number)>> waiting = new(() => new());
    static readonly PerGame<int> asked = new(static () => 0);
    static readonly PerGame<List<Portrait>> drawn = new(() => []);
    static readonly PerGame<int> lastLarge = new(static () => -1);

    // A player who leaves a map does not look at it on his way, so its large pictures are removed.
    static Portraits() => Resources.CleaningUp += static () => drawn.Value.RemoveAll(static portrait => portrait.IsLarge && portrait.LeaveUnseen());

    internal static bool AreWaiting => waiting.Value.Count > 0;

    /// <summary>
    /// The portrait of a model. "model" is called only when the portrait's turn to be drawn comes. It must return a new object that has not woken
    /// up and carries nothing but what is seen.
    /// </summary>
    public static Sprite Of(string name, Func<GameObject> model, PortraitView? view = null)
    {
        if (known.Value.TryGetValue(name, out var sprite)) return sprite;
        var portrait = new Portrait(model, view ?? new());
        if (!portrait.IsLarge) portrait.Ask();
        return known.Value[name] = new(portrait.Picture);
    }

    internal static void Draw(IPainter painter, int most)
    {
        // A large portrait takes as long as several small ones, so none is drawn in the frame after it.
        if (Screen.IsSeen && Time.Frame == lastLarge.Value + 1) return;
        for (int i = 0; i < most && !(i > 0 && Loop.IsLate) && waiting.Value.TryDequeue(out var portrait, out _); i++)
        {
            MakeRoom(portrait.View.Bytes);
            portrait.Draw(painter);
            drawn.Value.Add(portrait);
            // Until the next frame the studio needs twice as much memory again for a large one, so it is the last in this frame.
            if (!portrait.IsLarge) continue;
            lastLarge.Value = Time.Frame;
            return;
        }
    }

    static void MakeRoom(int bytes)
    {
        var all = drawn.Value;
        all.Sort(static (a, b) => b.Picture.SeenIn - a.Picture.SeenIn);
        foreach (var portrait in all) bytes += portrait.View.Bytes;
        while (bytes > MostBytes && all.Count > 0 && all[^1].LeaveUnseen())
        {
            bytes -= all[^1].View.Bytes;
            all.RemoveAt(all.Count - 1);
        }
    }

    sealed class Portrait
    {
        readonly Func<GameObject> model;
        public PortraitView View { get; }
        public Texture Picture { get; }
        public bool IsLarge => View.Bytes >= LargeBytes;

        public Portrait(Func<GameObject> model, PortraitView view)
        {
            (this.model, View) = (model, view);
            Picture = new(view.Pixels, view.Pixels) { IsFlat = true, Redraw = Ask };
        }

        public void Ask()
        {
            if (Picture.AwaitedSince is not null) return;
            Picture.AwaitedSince = Time.Real;
            waiting.Value.Enqueue(this, (View.Bytes, asked.Value++));
        }

        /// <summary>Removes the picture from the graphics card unless it is on the screen. Returns whether it did.</summary>
        public bool LeaveUnseen()
        {
            if (Picture.SeenIn >= Time.Frame - 1) return false;
            Picture.Release();
            return true;
        }

        public void Draw(IPainter painter)
        {
            try { PortraitStudio.Draw(painter, model(), View, Picture); }
            catch (Exception error) { Log.Error("a portrait", error); }
            Picture.AwaitedSince = null;
        }
    }
}
