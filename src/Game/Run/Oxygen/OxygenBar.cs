using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows how much air is left, blinks when there is little, and darkens the picture when there is none.</summary>
public sealed class OxygenBar : Component
{
    public Bar? oxygenBarFill;
    public Hue fillColour = Hue.Blue, fillColourWarning = Hue.Red;
    public Text? extraTimeText;

    /// <summary>Darkens the whole window, below the bar.</summary>
    public Panel? screenDim;

    /// <summary>Seconds that the text with newly gained air is shown, and seconds that it has been shown.</summary>
    public float extraTimeShowTime = 2, extraTimeShowTimer = 2;

    /// <summary>Below this share of air the bar blinks, flashRate times a second.</summary>
    public float warningThreshold = 0.25f, flashRate = 1, flashTimer;

    [Template("HUD/OxygenBar")]
    static GameObject Build()
    {
        var dim = Kit.Panel("Dim", Look.Plain, radius: 0).Everywhere().Tinted(Colour.Hex("04123c").WithAlpha(0)).Hidden();
        var bar = Kit.Bar("Air", 1, Hue.Blue).At(Top, 0, -118, 320, 38);
        var gain = Kit.Text("Gain", "", Theme.Number.At(34)).At(Top, 216, -114, 110, 44).Hidden();
        return Kit.Box("OxygenBar").Fill().Hidden()
            .And<OxygenBar>(o => (o.oxygenBarFill, o.extraTimeText, o.screenDim) = (bar.Get<Bar>(), gain.Get<Text>(), dim.Get<Panel>()))
            .With(dim, bar, Kit.Icon("Bubble", "submarine", 62).At(Top, -182, -106), gain);
    }

    public void Enable()
    {
        if (!OxygenManager.Instance.IsOceanArea()) return;
        Object.On = true;
        ShowFill();
    }

    /// <summary>Also hides the air gained last, so that it isn't shown when the next dive begins.</summary>
    public void Disable()
    {
        extraTimeText?.Object.On = false;
        Object.On = false;
    }

    public void ShowExtraTime(float extraTime)
    {
        extraTimeShowTimer = 0;
        if (extraTimeText is not { } text) return;
        text.Object.On = true;
        text.Write($"+{(int)extraTime}{Texts.Get("TimeSecond")}");
    }

    float ShowFill()
    {
        var air = OxygenManager.Instance;
        float part = Math.Clamp(air.oxygen / air.maxOxygen, 0, 1);
        oxygenBarFill?.Part = part;
        return part;
    }

    // Uses real time: a jump slows the game down, and the bar must not seem to stop.
    public override void OnUpdate()
    {
        float part = ShowFill();
        flashTimer += flashRate * Time.RealStep;
        if (flashTimer > 1) flashTimer -= 1;
        oxygenBarFill?.Fill.Object.Get<Panel>()?.Hue = flashTimer > 0.5f && part < warningThreshold ? fillColourWarning : fillColour;
        if (extraTimeShowTimer < extraTimeShowTime && (extraTimeShowTimer += Time.RealStep) >= extraTimeShowTime && extraTimeText is { } text)
            text.Object.On = false;
        if (screenDim is { } dim) Dim(dim, Player.Instance.state is not (PlayerState.crashed or PlayerState.waitingForStart) && part <= 0);
    }

    static void Dim(Panel dim, bool outOfAir)
    {
        const float perSecond = 2;
        var air = OxygenManager.Instance;
        dim.Object.On = outOfAir;
        float wanted = outOfAir ? air.oxygen / air.minOxygen : 0, step = perSecond * Time.RealStep;
        dim.Colour = dim.Colour.WithAlpha(outOfAir ? dim.Colour.A + Math.Clamp(wanted - dim.Colour.A, -step, step) : 0);
    }
}
