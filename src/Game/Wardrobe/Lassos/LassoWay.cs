using static Engine.Anchor;

namespace Trovano;

/// <summary>One way to get a lasso. While the player has to wait for it, a clock replaces its button.</summary>
public sealed class LassoWay : Component
{
    const float Height = 108, ButtonWide = 190, ButtonHigh = 76;

    Func<int> secondsLeft = static () => 0;
    Func<bool> isReady = static () => true;
    GameObject button = null!, clock = null!;

    internal static GameObject Build(string name, string icon, string text, Hue hue, string label, string? sign, Action take, Func<int>? secondsLeft = null)
    {
        var row = Kit.Panel(name, Look.Card).Sized(0, Height);
        row.Add<LassoWay>(w =>
        {
            w.secondsLeft = secondsLeft ?? w.secondsLeft;
            w.button = Kit.Button("Take", hue, label, sign, style: Theme.Label.At(28)).At(Right, -16, 0, ButtonWide, ButtonHigh).OnClick(take);
            if (sign == FilmSign.Video) w.button.ForFilms();
            w.clock = Marks.Wait(w.secondsLeft).At(Right, -56, 0, 110, 40);
            row.With(
                Kit.Icon("Icon", icon, 76).At(Left, 14),
                Kit.Text("Text", text, Theme.Head.At(26), Left, wraps: true).Fill(102, 8, ButtonWide + 30, 8).BestFit().And<TextPercentEmphasize>(),
                w.button, w.clock);
        });
        return row;
    }

    /// <summary>Keeps the button grey until this is true. A press then tells the player why.</summary>
    internal void WaitFor(Func<bool> isReady, Action tellWhy)
    {
        this.isReady = isReady;
        button.Get<Button>()!.ClickWhenOff.Add(tellWhy);
    }

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        bool rests = secondsLeft() > 0;
        (button.On, clock.On) = (!rests, rests);
        if (button.Get<Button>() is { } press && press.Interactable != isReady()) press.Interactable = isReady();
    }
}
