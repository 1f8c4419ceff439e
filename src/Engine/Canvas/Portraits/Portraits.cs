namespace Engine;

/// <summary>
/// From where a model is looked at, in degrees, and what of it; how many pixels its picture has across, and how wide its outline
/// is in hundredths of the picture. The picture is wider than its subject by the room, for the outline and for what lies round it.
/// </summary>
public sealed record PortraitView(float Yaw = 28, float Pitch = 8, bool HeadOnly = true, int Pixels = 224, float Outline = 3.6f, float Room = 1.2f) : IShared
{
    internal int Bytes => Pixels * Pixels * 4;
}

/// <summary>Models as pictures for the interface, in the common outline of the icons. Each is drawn once and kept while it is looked at.</summary>
public static partial class Portraits
{
    /// <summary>A long album fills over some frames, so that none of them takes long.</summary>
    internal const int InOneFrame = 2;

    /// <summary>Of the islands on a map one or two are in sight. From this size on a picture is drawn when it first is.</summary>
    const int LargeBytes = 1 << 20;

    /// <summary>Beyond this the graphics card forgets those that have been out of sight longest. An album of all skins would fill it.</summary>
    const int MostBytes = 10 << 20;

    static readonly PerGame<Dictionary<string, Sprite>> known = new(() => []);

    /// <summary>Faces come before landscapes, which take as long as many of them.</summary>
    static readonly PerGame<PriorityQueue<Portrait, (int Bytes, int Number)>> waiting = new(() => new());
    static readonly PerGame<int> asked = new(static () => 0);
    static readonly PerGame<List<Portrait>> drawn = new(() => []);
    static readonly PerGame<int> lastLarge = new(static () => -1);

    // Nobody sees a map from where he goes next.
    static Portraits() => Resources.CleaningUp += static () => drawn.Value.RemoveAll(static portrait => portrait.IsLarge && portrait.LeaveUnseen());

    internal static bool AreWaiting => waiting.Value.Count > 0;

    /// <summary>
    /// The model is a fresh object, asleep, with nothing on it but its looks. It is asked for when its turn comes, and only
    /// where something draws.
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
        // A large one takes as long as several pictures: the frame after it is the screen's alone.
        if (Screen.IsSeen && Time.Frame == lastLarge.Value + 1) return;
        for (int i = 0; i < most && !(i > 0 && Loop.IsLate) && waiting.Value.TryDequeue(out var portrait, out _); i++)
        {
            MakeRoom(portrait.View.Bytes);
            portrait.Draw(painter);
            drawn.Value.Add(portrait);
            // The studio takes twice as much room again, until the next frame.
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

        /// <summary>The graphics card forgets it unless it is on the screen.</summary>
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
