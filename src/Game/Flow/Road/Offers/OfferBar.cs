namespace Trovano;

/// <summary>A slim bar after a run: a line of text, and perhaps a button. It grows into its place in the stack and shrinks out of it.</summary>
public class OfferBar : Component
{
    /// <summary>Canvas units, and how a bar comes and goes over its time.</summary>
    public const float BarHeight = 104;

    static readonly Curve reveal = new((0, 0), (0.16f, 1.08f), (0.26f, 1)), hide = new((0, 1), (0.18f, 0));

    int wasClicked;

    public Text? offerText, fullWidthText;
    public Button? button;
    public Image? buttonIcon, descIcon, star;
    public GameObject? coinTimesObj;
    public UIRect? adImage;
    public Action<UIMissionViewOfferPage?>? clickDelegate;

    /// <summary>Where the text stands beside a button.</summary>
    public Vector2 defaultTextPosition = new(-150, 0);

    public void ShowOffer(string text, Sprite? buttonIcon, Sprite? contentIcon, Action<UIMissionViewOfferPage?>? action)
    {
        clickDelegate = action;
        ShowOffer(text, buttonIcon, isFullWidth: false);
        if (!descIcon.Alive) return;
        descIcon.Object.On = contentIcon is not null;
        descIcon.Sprite = contentIcon ?? descIcon.Sprite;
    }

    public void ShowOffer(string text, Sprite? buttonIcon, bool isFullWidth)
    {
        wasClicked = 0;
        Write(fullWidthText, text, isFullWidth);
        Write(offerText, text, !isFullWidth);
        if (star.Alive) star.Object.On = !isFullWidth;
        if (button.Alive) button.Object.On = buttonIcon is not null;
        if (this.buttonIcon.Alive && buttonIcon is { } icon) this.buttonIcon.Sprite = icon;
        if (offerText.Alive) offerText.Object.Rect.AnchoredPosition = buttonIcon is null ? Vector2.Zero : defaultTextPosition;
        ShowCoinTimes();
    }

    static void Write(Text? label, string words, bool shown)
    {
        if (!label.Alive) return;
        label.Object.On = shown;
        if (shown) label.Value = words;
    }

    void ShowCoinTimes()
    {
        const float side = 140;
        if (!coinTimesObj.Alive) return;
        var logic = AdManager.Instance.advertLogicData;
        bool isDouble = logic.IsTriggerDoubleCoins();
        if (adImage.Alive) adImage.SetSize(side, side);
        if (coinTimesObj.Find("double") is { } times)
        {
            times.On = isDouble;
            if (isDouble) times.GetInChildren<Text>(hidden: true)?.Write($"x{logic.GetCoinTimes()}");
        }
        if (coinTimesObj.Find("fixed") is { } plain) plain.On = !isDouble;
        coinTimesObj.On = true;
    }

    public void OnAdVideoClick()
    {
        if (wasClicked++ == 0) clickDelegate?.Invoke(null);
    }

    public override void OnEnable() => Run(RevealBar());
    public override void OnDisable() => AdToIAP_DoubleCoins.HideIAPOfferBar(this);

    public Steps RevealBar() => Grow(reveal, 1);

    public Steps HideBar()
    {
        yield return All(Grow(hide, 0));
        Object.On = false;
    }

    Steps Grow(Curve curve, float end)
    {
        for (float time = 0; time < curve.End; time += Time.RealStep)
        {
            SetHeight(curve.At(time));
            yield return NextFrame;
        }
        SetHeight(end);
    }

    void SetHeight(float share) => Object.Rect.SetSize(height: BarHeight * share);
}
