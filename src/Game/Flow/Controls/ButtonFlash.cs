namespace Trovano;

/// <summary>Draws the player's attention to a button: it gets brighter, and then a light runs over it, again and again until it is stopped.</summary>
public class ButtonFlash : Component
{
    /// <summary>The face of the button over which the light runs. A button that is only a picture has none, and just gets brighter.</summary>
    public Panel? flashImage;

    /// <summary>When set, it flashes whenever the button is shown.</summary>
    public bool autoFlash;

    /// <summary>True if it was asked to flash while the button was hidden. It then flashes the next time that the button is shown.</summary>
    public bool autoFlashOnce;

    List<Graphic> otherImages = [];
    Colour[] originalColors = [];

    protected static ButtonFlashLook Look => UIController.Instance.buttonFlash;

    public override void OnCreate()
    {
        flashImage ??= Object.Find("Face")?.Get<Panel>();
        if (originalColors.Length == 0) SetOriginalColors();
    }

    public override void OnEnable()
    {
        if (autoFlash || autoFlashOnce) Flash();
        autoFlashOnce = false;
    }

    public override void OnDisable() => StopFlash();

    public void Flash()
    {
        if (!Object.Shown || !Enabled)
        {
            autoFlashOnce = true;
            return;
        }
        StopFlash();
        Run(FlashCoroutine());
    }

    public void SetOriginalColors()
    {
        otherImages = Object.All<Graphic>();
        originalColors = [.. otherImages.Select(static image => image.Colour)];
    }

    public void StopFlash()
    {
        StopRoutines();
        flashImage.Live?.Glint = -1;
        for (int i = 0; i < otherImages.Count; i++) otherImages[i].Colour = originalColors[i];
    }

    protected virtual Steps FlashCoroutine()
    {
        while (true)
        {
            yield return All(Pulse());
            if (flashImage.Live is { } flash)
            {
                foreach (float at in Look.flashFrames)
                {
                    flash.Glint = at;
                    yield return RealSeconds(Look.frameDelay);
                }
                flash.Glint = -1;
            }
            yield return RealSeconds(Look.flashDelay);
        }
    }

    protected virtual Steps Pulse()
    {
        for (int i = 0; i < otherImages.Count; i++)
        {
            var own = originalColors[i];
            float more = Look.pulseAmount;
            var bright = new Colour(own.R + more, own.G + more, own.B + more, own.A);
            Run(Auto.ColorFrom(otherImages[i], bright, Look.pulseDuration, Look.pulseEasing, unscaled: true));
        }
        yield return RealSeconds(Look.pulseDuration + Look.pulseDelay);
    }
}
