namespace Trovano;

/// <summary>A scrollbar that is shown only while its list moves, and for a moment after.</summary>
public sealed class FadingScrollbar : Component
{
    float fadeTimer, startAlpha;
    Graphic img = null!;

    /// <summary>In seconds.</summary>
    public float fadeDuration = 0.4f, fadeHold = 0.6f;

    /// <summary>Adds one at the right edge of a list. It only shows the position and cannot be dragged.</summary>
    public static GameObject AddTo(GameObject list)
    {
        var bar = Kit.Panel("Scrollbar", Look.Plain, radius: 4).Tinted(Theme.Ink.WithAlpha(0.45f)).Set<Panel>(static p => p.TakesTouches = false).Fill();
        list.Get<ScrollView>()!.Bar = bar.Add<Scrollbar>(b => b.Handle = bar.Rect);
        return list.With(Kit.Box("Way").Tall(Anchor.Right, 4, 8, 20, 20).With(bar.And<FadingScrollbar>()));
    }

    public override void OnCreate()
    {
        img = Get<Graphic>()!;
        startAlpha = img.Colour.A;
        Get<Scrollbar>()?.Changed.Add(this, static (bar, _) => bar.ValueChanged());
    }

    public void ValueChanged()
    {
        fadeTimer = fadeHold + fadeDuration;
        Show(1);
    }

    public override void OnUpdate()
    {
        fadeTimer -= Time.RealStep;
        if (fadeTimer < fadeDuration) Show(fadeDuration > 0 ? Math.Max(fadeTimer, 0) / fadeDuration : 0);
    }

    void Show(float part) => Helper2D.SetAlpha(img, part * startAlpha);
}
