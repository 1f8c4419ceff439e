using static Engine.Anchor;

namespace Trovano;

/// <summary>What a button may carry besides its picture and its name. Each mark says one thing, the same on every screen.</summary>
public static class Marks
{
    const int Hour = 3600, Most = 99;

    /// <summary>So many things can be taken now, without paying.</summary>
    public static GameObject Count(string name = "Count") => Kit.Badge("", name);

    /// <summary>There is something new to look at.</summary>
    public static GameObject New(string name = "New") => Kit.Panel(name, Look.Badge, Hue.Gold).Sized(24, 24);

    /// <summary>A dark pill for a time; <see cref="Write"/> fills it.</summary>
    public static GameObject Clock(string name = "Clock", float width = 98) => Kit.Panel(name, Look.Glass).Sized(width, 32)
        .With(Kit.Text("Text", "", Theme.Number.At(22) with { LineWidth = 0, Drop = 2 }).Fill(8, 0, 8, 0));

    public static string Number(int things) => things > Most ? $"{Most}" : $"{things}";

    /// <summary>What will be gone turns red in its last hour and counts seconds; what comes back hurries nobody.</summary>
    public static void Write(GameObject clock, int seconds, bool goes)
    {
        bool late = goes && seconds < Hour;
        clock.Set<Panel>(p => (p.Look, p.Hue) = late ? (Look.Flag, Hue.Red) : (Look.Glass, null));
        clock.Find("Text")!.Get<Text>()!.Value = seconds < Hour ? OstrixGameUtils.GetMS(seconds) : OstrixGameUtils.GetDHM(seconds, 2);
    }
}
