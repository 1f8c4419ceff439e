namespace Trovano;

/// <summary>The button of one level of a pen: reached, next, or still to come. The level whose gift is shown has a ring round it.</summary>
public sealed class LevelButton : Component
{
    public GameObject? bar;
    public Panel? ring;

    public void SetUnlocked() => ring?.Hue = Hue.Green;
    public void SetFocus() => ring?.Hue = Hue.Gold;
    public void SetLocked() => ring?.Hue = Hue.Grey;
}
