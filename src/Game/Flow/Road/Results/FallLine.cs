/*
 * Build lays out the card once with empty texts, and OnEnable fills it from the Fall that GM.Crash
 * has stored in the ride, so the line must be enabled after the crash to show it.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Says what ended the ride, with a picture, and gives advice for the next one.</summary>
sealed class FallLine : Component
{
    const float Height = 104, Below = 10, PictureSize = 96;

    /// <summary>
    /// Turned off in place of the line itself, whose OnEnable has to run again for the next ride.
    /// </summary>
    GameObject card = null!;
    Image picture = null!;
    Text words = null!, advice = null!;

    public static GameObject Build()
    {
        var line = Kit.Box("Fall").Sized(0, Height + Below);
        line.Add<FallLine>(fall => line.With(fall.card = Kit.Panel("Card", Look.Glass).Fill(bottom: Below).And<ReadsInOrder>().With(
            Kit.Icon("Picture", "exclamation", PictureSize).At(Left, 14).Is(out fall.picture),
            Kit.Text("Words", "", Theme.Head.At(28).In(Colour.White), Left).BestFit().Wide(Top, -10, 42, 124, 20).Is(out fall.words),
            Kit.Text("Advice", "", Theme.Body.At(23).In(Hue.Gold.Top), Left, wraps: true).BestFit().Wide(Bottom, 9, 48, 124, 20).Is(out fall.advice))));
        return line;
    }

    public override void OnEnable()
    {
        card.On = GM.Instance.Ride.Fall is not null;
        if (GM.Instance.Ride.Fall is not { } fall) return;
        // Without the fallback, a fall that has no picture would keep the one from an earlier
        // ride.
        picture.Sprite = fall.Picture ?? "exclamation";
        words.Write(fall.Words);
        advice.Write(fall.Advice);
    }
}
