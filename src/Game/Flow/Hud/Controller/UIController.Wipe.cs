namespace Trovano;

/// <summary>The wipe: a colour that covers the whole window while the game changes places behind it.</summary>
public sealed partial class UIController
{
    /// <summary>Seconds between the wipe being closed and the change behind it, so that the last visible picture is a covered one.</summary>
    const float CoveredSeconds = 0.05f;

    public Graphic? screenWipe;
    public Text? hintText;

    /// <summary>The game starts behind the closed wipe.</summary>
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
        // In real time, because the game may be paused. A wipe that stays half open would catch every touch.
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
