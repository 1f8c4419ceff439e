namespace Trovano;

/// <summary>A scrollbar that is seen only while its list moves, and for a moment after.</summary>
public sealed class FadingScrollbar : Component
{
    float fadeTimer, startAlpha;
    Graphic img = null!;

    /// <summary>In seconds.</summary>
    public float fadeDuration = 0.4f, fadeHold = 0.6f;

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
