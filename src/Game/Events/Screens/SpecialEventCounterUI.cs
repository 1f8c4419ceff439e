using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// What a ride has brought of one thing. The number appears at the edge whenever it changes, counts to its new value, and hides again.
/// </summary>
public sealed class SpecialEventCounterUI : RunningCounter
{
    const float SecondsAfterAFind = 3;

    /// <summary>The counters stand beside the messages about missions, and below the pause button and the line of a hunt.</summary>
    const float Wide = 118, High = 60, FromTop = 222, RowHeight = 68;

    /// <summary>The counters at the edge, from the top down. A place is free as soon as its counter is hidden.</summary>
    static readonly PerGame<List<SpecialEventCounterUI?>> places = new(static () => []);

    public Image? icon;
    public Text? text;
    public CanvasGroup? group;

    Func<int> getter = static () => 0;
    float left;

    bool IsSeen => Object is { Alive: true, Shown: true } && group is { Alpha: > 0 };

    public static GameObject Build() => Kit.Panel("Counter", Look.Glass, radius: 30).At(TopRight, -18, -FromTop, Wide, High).Outermost()
        .With(
            Kit.Icon("Icon", "gift", 58).At(Left, 2).Is(out Image icon),
            Kit.Text("Number", "", Theme.Number.At(30)).BestFit().Fill(60, 0, 6, 0).Is(out Text number))
        .And<CanvasGroup>().And<SpecialEventCounterUI>(c => (c.icon, c.text) = (icon, number));

    protected override int Amount => getter();

    /// <param name="key">The name for the object, by which it is found on its screen.</param>
    public void Init(string key, Sprite? iconSprite, Func<int> getter)
    {
        Object.Name = key;
        (this.getter, group) = (getter, Get<CanvasGroup>());
        if (icon.Alive && iconSprite is not null) icon.Sprite = iconSprite;
        Jump();
        left = 0;
        group?.Alpha = 0;
    }

    /// <summary>Stays hidden until the number changes: what was there before is no news.</summary>
    public override void OnEnable()
    {
        base.OnEnable();
        left = 0;
    }

    protected override void Refresh(double shown)
    {
        text.Live?.Write($"{(int)Math.Round(shown)}");
        left = SecondsAfterAFind;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        left = MathF.Max(0, left - Time.RealStep);
        if (left > 0 && !IsSeen) TakeAPlace();
        group?.Alpha = left > 0 ? 1 : 0;
    }

    void TakeAPlace()
    {
        // The last time it may have stood elsewhere. Counted at both places, it would leave a hole between the others.
        if (places.Value.IndexOf(this) is >= 0 and var last) places.Value[last] = null;
        int place = places.Value.FindIndex(static counter => counter is not { IsSeen: true });
        if (place < 0)
        {
            place = places.Value.Count;
            places.Value.Add(this);
        }
        else places.Value[place] = this;
        Object.Rect.AnchoredPosition = Object.Rect.AnchoredPosition with { Y = -FromTop - place * RowHeight };
    }
}
