namespace Engine;

/// <summary>
/// From where a model is looked at, in degrees, and what of it; how many pixels its picture has across, and how wide its outline
/// is in hundredths of the picture. The picture is wider than its subject by the room, for the outline and for what lies round it.
/// </summary>
public sealed record PortraitView(float Yaw = 28, float Pitch = 8, bool HeadOnly = true, int Pixels = 224, float Outline = 3.6f, float Room = 1.2f) : IShared;

/// <summary>Models as pictures for the interface, in the common outline of the icons. Each is drawn once and kept.</summary>
public static partial class Portraits
{
    /// <summary>A long album fills over some frames, so that none of them takes long.</summary>
    internal const int InOneFrame = 2;

    /// <summary>An album of all skins would fill the graphics card. More than this are drawn anew when they are next asked for.</summary>
    const int MostKept = 48;

    sealed record Order(Texture Picture, Func<GameObject> Model, PortraitView View);

    static readonly PerGame<Dictionary<string, (Sprite Sprite, int Asked)>> known = new(() => []);
    static readonly PerGame<Queue<Order>> waiting = new(() => []);

    static Portraits() => Resources.CleaningUp += static () =>
    {
        foreach (var (name, _) in known.Value.OrderByDescending(static one => one.Value.Asked).Skip(MostKept).ToArray()) known.Value.Remove(name);
    };

    static Sprite? Find(string name)
    {
        if (!known.Value.TryGetValue(name, out var one)) return null;
        known.Value[name] = (one.Sprite, Time.Frame);
        return one.Sprite;
    }

    static Sprite Remember(string name, Texture picture)
    {
        var sprite = new Sprite(picture);
        known.Value[name] = (sprite, Time.Frame);
        return sprite;
    }

    /// <summary>
    /// The model is a fresh object, asleep, with nothing on it but its looks. It is asked for when its turn comes, and only
    /// where something draws.
    /// </summary>
    public static Sprite Of(string name, Func<GameObject> model, PortraitView? view = null)
    {
        if (Find(name) is { } sprite) return sprite;
        view ??= new();
        var picture = new Texture(view.Pixels, view.Pixels) { IsFlat = true };
        waiting.Value.Enqueue(new(picture, model, view));
        return Remember(name, picture);
    }

    internal static void Draw(IPainter painter, int most)
    {
        while (most-- > 0 && waiting.Value.TryDequeue(out var order))
        {
            try { PortraitStudio.Draw(painter, order.Model(), order.View, order.Picture); }
            catch (Exception error) { Log.Error("a portrait", error); }
        }
    }
}
