namespace Trovano;

/// <summary>
/// The ring above a ridden animal. It fills until the animal is caught. For missions it also shows the length of a jump or the time of a
/// ride.
/// </summary>
[Order(95)]
public sealed class RadialIndicator : Component
{
    const float FinalSeconds = 0.6f;

    public Image? icon;
    public Sprite heartSprite = "heart";

    /// <summary>The coloured ring follows the white one a little late.</summary>
    public RingFill? radiusWhite, radiusColor;
    public float colorOffset = 0.03f;

    public Text? jumpDistText;
    Colour successColour, failureColour;
    float distStored, timeStored;
    Routine? showing;

    public override void OnStart()
    {
        successColour = ColorPalette.Instance.GetColor("missionSuccessRelated");
        failureColour = ColorPalette.Instance.GetColor("missionFailureRelated");
        jumpDistText?.Colour = successColour;
        SetFillColor(null);
    }

    /// <summary>The ring stands in the world and is turned to the camera.</summary>
    public override void OnAfterUpdate()
    {
        if (Camera.Main is { } eye) Object.Rotation = eye.Object.Rotation;
    }

    public void SetTime(float fillAmount)
    {
        radiusWhite?.Part = fillAmount;
        radiusColor?.Part = fillAmount - colorOffset;
    }

    public void SetIconSprite(Sprite? sprite, string? colourName)
    {
        if (icon is null) return;
        icon.Sprite = sprite ?? heartSprite;
        icon.Colour = sprite is null ? Colour.White : ColorPalette.Instance.GetColor(colourName ?? "captureLight");
    }

    public void SetFillColor(string? colourName)
    {
        radiusColor?.Colour = ColorPalette.Instance.GetColor(colourName ?? "captureLight");
    }

    public void SetJumpDistance(float distance)
    {
        if (distance == distStored) AudioGlobal.StopFXMissionTimer();
        distStored = distance;
        Measure(new(9.8f, -6.6f), 0.1f)?.Write($"{(int)distance}{Metre}");
    }

    public void SetRideLength(float timeRemaining)
    {
        if (timeRemaining == timeStored) AudioGlobal.StopFXMissionTimer();
        timeStored = timeRemaining;
        Measure(new(10.8f, -6.6f), 0.1f)?.Write($"{timeRemaining:0.00}");
    }

    /// <summary>Whether a length or a time is shown beside the ring.</summary>
    public bool IsMeasuring => jumpDistText is { Object.On: true };

    public void HideMeasure()
    {
        showing?.Stop();
        jumpDistText?.Object.On = false;
    }

    public void ShowFinalLength(float distance, bool success)
    {
        showing?.Stop();
        showing = Run(ShowFinal(distance, success));
    }

    Steps ShowFinal(float distance, bool success)
    {
        if (Measure(new(14, -8), 0.16f) is not { } text) yield break;
        text.Colour = success ? successColour : failureColour;
        text.Write($"{(int)distance}{Metre}");
        for (float left = FinalSeconds; left > 0 && AnimalCaptureController.Instance.currentState != CaptureState.capturing; left -= Time.Step)
            yield return NextFrame;
        text.Object.On = false;
        text.Colour = successColour;
    }

    static string Metre => Texts.Find("Meter") ?? "m";

    Text? Measure(Vector2 at, float size)
    {
        if (jumpDistText is not { } text) return null;
        text.Object.On = true;
        text.Object.Rect.AnchoredPosition = at;
        text.Object.LocalScale = new(size, size, 1);
        return text;
    }
}
