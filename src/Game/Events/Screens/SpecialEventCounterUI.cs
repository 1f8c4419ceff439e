namespace Trovano;

/// <summary>Shows itself whenever its number changes, runs after it, and hides again.</summary>
public sealed class SpecialEventCounterUI : RunningCounter
{
    public Image? icon;
    public Text? text;
    public CanvasGroup? group;

    Func<int> getter = static () => 0;
    float displayTime, left;

    protected override int Amount => getter();

    /// <param name="key">Names it among the parts of its screen.</param>
    public void Init(string key, Sprite? iconSprite, Func<int> getter, float displayTime)
    {
        Object.Name = key;
        (this.getter, this.displayTime) = (getter, displayTime);
        if (icon.Alive && iconSprite is not null) icon.Sprite = iconSprite;
        Jump();
        left = 0;
        group?.Alpha = 0;
    }

    /// <summary>What was there before is no news.</summary>
    public override void OnEnable()
    {
        base.OnEnable();
        left = 0;
    }

    protected override void Refresh(float shown)
    {
        text.Live?.Write($"{(int)MathF.Round(shown)}");
        left = displayTime;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        left = MathF.Max(0, left - Time.RealStep);
        group?.Alpha = left > 0 ? 1 : 0;
    }
}
