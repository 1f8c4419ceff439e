/*
 * Plays the camera's passing effects and switches the light under water. AddShake and Flash start
 * an effect; StepEffects moves it on each frame, after the camera has followed its target, so that
 * wind and rays go by the new position. Shakes move only the shakeOffset node and leave the rig's
 * own position alone.
 */
namespace Trovano;

// Shakes, flashes, the wind of a fast ride, and the light under water.
public sealed partial class CameraController
{
    const float NoFlash = 99;

    public GameObject? shakeOffset;
    readonly List<ShakeEvent> shakeEvents = [];

    /// <summary>Covers the whole window, below the screens.</summary>
    public Panel? screenFlash;
    Colour flashColor;
    float flashDuration, flashT = NoFlash;

    public Particles? oceanGodRays;

    [Template("HUD/ScreenFlash")]
    static GameObject BuildFlash() => Kit.Panel("ScreenFlash", Look.Plain, radius: 0).Everywhere().Set<Panel>(static p => p.TakesTouches = false).Hidden();

    public void AddShake(ShakeEvent shake, GameObject source)
    {
        // A finished event is used again, so the list grows only when all its events are still
        // running.
        var own = shakeEvents.Find(static other => other.shakeFinished);
        if (own is null) shakeEvents.Add(own = new());
        own.TakeAfter(shake);
        own.Start(source);
    }

    public void Flash(Colour color, float duration)
    {
        (flashColor, flashDuration, flashT) = (color, duration, 0);
        // Searched for again on each call until it is found.
        screenFlash ??= UIController.Instance.uiAnim?.Object.Find("ScreenFlash")?.Get<Panel>();
        if (screenFlash is not { } flash) return;
        flash.Object.On = true;
        // Holds only until the next Fade, which sets the colour anew from flashColor.
        flash.Colour = new(color.R / 2, color.G / 2, color.B / 2, color.A / 2);
    }

    public void SetAmbientPfx(bool inGame)
    {
        // Without a loaded world the rays stay off.
        bool dives = false;
        if (inGame)
        {
            if (LevelSpawner.Instance.LoadedWorldMeta is { } world) dives = world.area == Area.ocean;
            else Log.Warning("Trying to get world meta without loaded world");
        }
        oceanGodRays?.Object.On = dives;
    }

    void StepEffects()
    {
        Shake();
        Fade();
        BlowPast();
        if (oceanGodRays is { Object.Shown: true } rays) rays.Position = Position with { Y = 0 };
    }

    void Shake()
    {
        var combined = Vector2.Zero;
        foreach (var shake in shakeEvents)
        {
            shake.Step();
            combined += shake.offset;
        }
        // The camera doesn't shake while the player takes a picture.
        if (AnimalCaptureController.Instance.currentState is CaptureState.none or CaptureState.capturing && shakeOffset is { } node)
            node.LocalPosition = new(combined, 0);
    }

    void Fade()
    {
        if (flashT >= flashDuration || screenFlash.Live is not { } flash) return;
        flashT += Time.Step;
        // With an alpha of 0.8 and a duration of 0.5 s, 0.4 is left after 0.25 s.
        flash.Colour = flashColor.WithAlpha(flashColor.A * (1 - Math.Clamp(flashT / flashDuration, 0, 1)));
        if (flashT >= flashDuration) flash.Object.On = false;
    }
}
