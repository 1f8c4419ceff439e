using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// A line in a list of the game that is left free for an advert. The publisher draws over its frame; the button that closes it stays beside it.
/// </summary>
public sealed class NativeAdview : Component
{
    public const string Template = "China/NativeAd/MissionNativeAdview";

    UIRect referenceRectTransform = null!;

    [Template("Ostrix/Prefabs/UI/" + Template)]
    static GameObject Build()
    {
        var frame = Kit.Panel("Frame", Look.Well, radius: 14).Fill(9, 8, 82, 9).With(Kit.Icon("Icon", "video", 46).At(Centre));
        var close = Kit.RoundButton("Close", Hue.Pale, "close", 54).At(Right, -12);
        var root = Kit.Box("NativeAd").Sized(0, MissionPages.Height).With(Kit.Panel("Card", Look.Card, radius: 22).Fill(4, 4, 4, 6).With(frame, close));
        var view = root.Add<NativeAdview>(v => v.referenceRectTransform = frame.Rect);
        close.OnClick(view, static v => v.OnCloseClick());
        return root;
    }

    /// <summary>Shows the line at the end of the list.</summary>
    public void ShowAdView()
    {
        Object.On = true;
        Object.SiblingIndex = Object.Parent!.ChildCount - 1;
    }

    /// <summary>The frame's place on the screen, in pixels from the upper left corner.</summary>
    public Rectangle GetFrameRect()
    {
        if (Canvas.Of(Object)?.Camera.Live is not { } eye) return default;
        Span<Vector3> corners = stackalloc Vector3[4];
        referenceRectTransform.Corners(corners);
        Vector3 topLeft = eye.ToScreen(corners[1]), bottomRight = eye.ToScreen(corners[3]);
        return new(topLeft.X, Engine.Screen.Height - topLeft.Y, bottomRight.X - topLeft.X, topLeft.Y - bottomRight.Y);
    }

    public void OnCloseClick() => Object.On = false;

    /// <summary>Takes the advert away together with its line, however that was closed.</summary>
    public override void OnDisable()
    {
        Object.On = false;
        AdManager.Existing?.RemoveNativeAd();
    }
}
