namespace Trovano;

public static partial class Helper2D
{
    /// <summary>Maps a value from one range to another, also beyond their ends.</summary>
    public static float Map(float v, float a, float b, float x, float y) => v == a ? x : (v - a) * (y - x) / (b - a) + x;

    /// <summary>Like <see cref="Map"/>, but a value outside of the first range counts as its nearer end.</summary>
    public static float Map01(float v, float a, float b, float x, float y) =>
        ((v < a ? a : v > b ? b : v) - a) * (y - x) / (b - a) + x;

    public static int RandomSign() => World.Dice.Chance(0.5f) ? 1 : -1;

    /// <summary>A random number from min to max, both included.</summary>
    public static int RandomRange(int min, int max) => World.Dice.Range(min, max + 1);

    public static T GetRandomElement<T>(T[] array) where T : Node => World.Dice.Pick(array);

    public static Vector3 GetPositionYZero(GameObject t) => t.Position with { Y = 0 };

    public static void SetAlpha(Graphic i, float a) => i.Colour = i.Colour.WithAlpha(a);

    public static int daysToSeconds(int days) => hoursToSeconds(days * 24);
    public static int hoursToSeconds(int hours) => minutesToSeconds(hours * 60);
    public static int minutesToSeconds(int minutes) => minutes * 60;

    /// <summary>The part of the world that a camera without perspective sees.</summary>
    public static Bounds OrthographicBounds(Camera camera)
    {
        float half = camera.OrthographicSize;
        var toCorner = new Vector3(half * Screen.Width / Screen.Height, half, 0);
        return new(camera.Position - toCorner, camera.Position + toCorner);
    }

    /// <summary>The first object whose name begins like this: the given one or one below it.</summary>
    public static GameObject? FindInChildren(GameObject t, string name, bool includeInactive = false)
    {
        if (!t.Shown && !includeInactive) return null;
        if (t.Name.StartsWith(name, StringComparison.Ordinal)) return t;
        foreach (var child in t.Children)
            if (FindInChildren(child, name, includeInactive) is { } found) return found;
        return null;
    }

    public static GameObject[] FindAllInChildren(GameObject t, string name)
    {
        var found = new List<GameObject>();
        Collect(t, name, found);
        return [.. found];
    }

    static void Collect(GameObject t, string name, List<GameObject> found)
    {
        if (!t.Shown) return;
        if (t.Name.StartsWith(name, StringComparison.Ordinal)) found.Add(t);
        foreach (var child in t.Children) Collect(child, name, found);
    }
}
