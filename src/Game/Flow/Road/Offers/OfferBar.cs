/*
 * Fills one bar of the results screen and animates its height. ShowOffer chooses the label, the
 * look and the button, and stores what a touch on the button does. Enabling the object starts
 * RevealBar; HideBar has to be run as a routine and switches the object off at its end. The curves
 * and the full height come from UIController.
 */
namespace Trovano;

/// <summary>
/// A slim bar on the results screen: a card with a button, or just a line of text. It grows into its place in the stack and shrinks out of
/// it.
/// </summary>
public class OfferBar : Component
{
    const float RoomForTheButton = 112;

    static UIController Hud => UIController.Instance;

    public Text? offerText, fullWidthText;
    public Panel? card;
    public Button? button;
    public Image? buttonIcon, descIcon, star;
    public GameObject? coinTimesObj;
    public UIRect? adImage;
    public Action<UIMissionViewOfferPage?>? clickDelegate;

    /// <summary>
    /// Sets the action and the picture, and leaves the rest to the other overload. Without a
    /// contentIcon the picture is hidden and keeps its old sprite.
    /// </summary>
    public void ShowOffer(string text, Sprite? buttonIcon, Sprite? contentIcon, Action<UIMissionViewOfferPage?>? action)
    {
        clickDelegate = action;
        ShowOffer(text, buttonIcon, isFullWidth: false);
        if (!descIcon.Alive) return;
        descIcon.Object.On = contentIcon is not null;
        descIcon.Sprite = contentIcon ?? descIcon.Sprite;
    }

    /// <summary>
    /// The two choices are independent: isFullWidth picks which label is shown, while a missing
    /// buttonIcon hides the button and turns the card into white text on glass.
    /// </summary>
    public void ShowOffer(string text, Sprite? buttonIcon, bool isFullWidth)
    {
        Write(fullWidthText, text, isFullWidth);
        Write(offerText, text, !isFullWidth);
        card.Live?.Look = buttonIcon is null ? Look.Glass : Look.Card;
        foreach (var words in (Text?[])[fullWidthText, offerText]) words.Live?.Colour = buttonIcon is null ? Colour.White : Theme.Ink;
        star.Live?.Object.On = !isFullWidth;
        button.Live?.Object.On = buttonIcon is not null;
        if (this.buttonIcon.Alive && buttonIcon is { } icon) this.buttonIcon.Sprite = icon;
        // Keeps 112 free after the text for the button, or nothing if there is none.
        offerText.Live?.Object.FillAsRead(after: buttonIcon is null ? 0 : RoomForTheButton);
        ShowCoinTimes();
    }

    static void Write(Text? label, string words, bool shown)
    {
        if (!label.Alive) return;
        label.Object.On = shown;
        if (shown) label.Value = words;
    }

    /// <summary>
    /// Does nothing on a bar without a coinTimesObj, such as the plain one.
    /// </summary>
    void ShowCoinTimes()
    {
        const float side = 140;
        if (!coinTimesObj.Alive) return;
        adImage.Live?.SetSize(side, side);
        coinTimesObj.GetInChildren<Text>(hidden: true)?.Write(UIControllerManager.Instance.CoinSign);
        coinTimesObj.On = true;
    }

    public void OnAdVideoClick() => clickDelegate?.Invoke(null);

    public override void OnEnable() => Run(RevealBar());

    public Steps RevealBar() => Grow(Hud.barRevealCurve, 1);

    public Steps HideBar()
    {
        // Waits until the bar has shrunk, because switching it off first would make it vanish at
        // once.
        yield return All(Grow(Hud.barHideCurve, 0));
        Object.On = false;
    }

    /// <summary>
    /// Reads the curve from 0 to 1 over curve.End seconds. The last frame rarely lands on the end:
    /// with a length of 1 and steps of 0.4 it reads 0, 0.4 and 0.8. So the end height is set
    /// separately.
    /// </summary>
    Steps Grow(Curve curve, float end)
    {
        for (float time = 0; time < curve.End; time += Time.RealStep)
        {
            SetHeight(curve.At(time / curve.End));
            yield return NextFrame;
        }
        SetHeight(end);
    }

    /// <summary>
    /// The share may pass 1. The reveal curve peaks at 1.08, which makes the bar 8% too tall for a
    /// moment.
    /// </summary>
    void SetHeight(float share) => Object.Rect.SetSize(height: Hud.barHeight * share);
}
