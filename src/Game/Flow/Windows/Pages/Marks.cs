using static Engine.Anchor;

namespace Trovano;

/// <summary>The marks that a button may carry besides its picture and name. Each means the same on every screen and updates itself.</summary>
public static class Marks
{
    /// <summary>The number of things that the player can take now without paying. Hidden at 0.</summary>
    public static GameObject Count(Func<int> things) =>
        Kit.Box("Count").With(Kit.Badge("").At(Centre)).And<CountMark>(m => m.Things = things);

    /// <summary>A dot that says that there is something new. It disappears when the player has looked at it.</summary>
    public static GameObject New(Func<bool> isNew) =>
        Kit.Box("New").With(Kit.Panel("Dot", Look.Badge, Hue.Gold).At(Centre, 0, 0, 24, 24)).And<NewMark>(m => m.IsNew = isNew);

    /// <summary>The time until something ends. In the last hour it turns red and shows seconds.</summary>
    public static GameObject Clock(Func<int> secondsLeft) => Pill(secondsLeft, hurries: true);

    /// <summary>The time until something comes. It never turns red, because the player need not hurry.</summary>
    public static GameObject Wait(Func<int> secondsLeft) => Pill(secondsLeft, hurries: false);

    static GameObject Pill(Func<int> secondsLeft, bool hurries) => Kit.Panel("Clock", Look.Glass).Sized(98, 32)
        .With(Kit.Text("Text", "", Theme.Number.At(22) with { LineWidth = 0, Drop = 2 }).Fill(8, 0, 8, 0))
        .And<ClockMark>(m => (m.SecondsLeft, m.Hurries) = (secondsLeft, hurries));
}

sealed class CountMark : Component
{
    const int Most = 99;

    public Func<int> Things = static () => 0;
    int shown = -1;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        int things = Math.Clamp(Things(), 0, Most);
        if (things == shown) return;
        shown = things;
        var badge = Object.Find("Badge")!;
        badge.On = things > 0;
        badge.Find("Text")!.Get<Text>()!.Write($"{things}");
    }
}

sealed class NewMark : Component
{
    public Func<bool> IsNew = static () => false;

    public override void OnEnable() => OnUpdate();
    public override void OnUpdate() => Object.Find("Dot")!.On = IsNew();
}

sealed class ClockMark : Component
{
    public Func<int> SecondsLeft = static () => 0;
    public bool Hurries;
    int shown = -1;
    float usual;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        int seconds = Math.Max(0, SecondsLeft());
        if (seconds == shown) return;
        shown = seconds;
        bool lastHour = seconds < SecondsIn.Hour;
        var text = Object.Find("Text")!.Get<Text>()!;
        text.Value = lastHour ? OstrixGameUtils.GetMS(seconds) : OstrixGameUtils.GetDHM(seconds, 2);
        MakeRoomFor(text);
        var pill = Get<Panel>()!;
        (pill.Look, pill.Hue) = lastHour && Hurries ? (Look.Flag, Hue.Red) : (Look.Glass, null);
    }

    /// <summary>Makes the mark wider for long texts: "23h 59m" is twice as long in Japanese.</summary>
    void MakeRoomFor(Text text)
    {
        const float margins = 16, most = 1.35f;
        var rect = Object.Rect;
        if (rect.AnchorMin != rect.AnchorMax) return;
        if (usual == 0) usual = rect.Width;
        rect.SetSize(width: Math.Clamp(text.PreferredWidth + margins, usual, usual * most));
    }
}
