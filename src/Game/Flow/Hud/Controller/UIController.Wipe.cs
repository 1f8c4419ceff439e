namespace Trovano;

/// <summary>The wipe covers the whole window while the game changes places behind it.</summary>
public sealed partial class UIController
{
    /// <summary>The last picture has to be fully covered before the world behind it goes.</summary>
    const float CoveredSeconds = 0.05f;

    public Graphic? screenWipe;
    public Text? hintText;

    /// <summary>The game opens behind it.</summary>
    void CoverScreen() => screenWipe.Live?.Object.On = true;

    public Steps LoadingScreenIn(Colour c, float duration, bool showMissions, bool showHint)
    {
        if (!screenWipe.Alive) yield break;
        ShowWipe(c with { A = 0 });
        ShowHint(showHint ? new Colour(1 - c.R, 1 - c.G, 1 - c.B) : null);
        yield return All(Auto.ColorTo(screenWipe, c with { A = 1 }, duration, unscaled: true));
        yield return RealSeconds(CoveredSeconds);
    }

    public Steps LoadingScreenInByWhiteToBlack(Colour fromColor, Colour toColor, float duration, float waitTime)
    {
        if (!screenWipe.Alive) yield break;
        ShowWipe(fromColor);
        yield return All(Auto.ColorTo(screenWipe, toColor, MathF.Min(duration, waitTime), unscaled: true));
        yield return Seconds(waitTime);
    }

    public Steps LoadingScreenOut(Colour c, float duration, bool shouldHideMissions)
    {
        if (shouldHideMissions) HideMissions();
        if (!screenWipe.Alive) yield break;
        ShowWipe(c);
        ShowHint(null);
        // Also while time stands still, for a pause or for the pay: half open it would take every touch.
        yield return All(Auto.ColorTo(screenWipe, c with { A = 0 }, duration, unscaled: true));
        screenWipe.Object.On = false;
    }

    void ShowWipe(Colour colour)
    {
        screenWipe!.Colour = colour;
        screenWipe.Object.On = true;
    }

    public void ShowHint()
    {
        if (screenWipe is { Object.On: true, Colour: var c }) ShowHint(new Colour(1 - c.R, 1 - c.G, 1 - c.B));
    }

    void ShowHint(Colour? colour)
    {
        if (!hintText.Alive) return;
        hintText.Value = colour is null ? "" : $"{Texts.Get("hint")}\n{HintManager.Instance.GetHint()}";
        if (colour is { } ink) hintText.Colour = ink;
    }
}
