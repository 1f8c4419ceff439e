namespace Trovano;

/// <summary>A number that appears whenever it changes, counts to its new value, and hides again.</summary>
public sealed class SpecialEventCounterUI : RunningCounter
{
    public Image? icon;
    public Text? text;
    public CanvasGroup? group;

    Func<int> getter = static () => 0;
    float displayTime, left;

    protected override int Amount => getter();

    /// <param name="key">The name for the object, by which it is found on its screen.</param>
    public void Init(string key, Sprite? iconSprite, Func<int> getter, float displayTime)
    {
        Object.Name = key;
        (this.getter, this.displayTime) = (getter, displayTime);
        if (icon.Alive && iconSprite is not null) icon.Sprite = iconSprite;
        Jump();
        left = 0;
        group?.Alpha = 0;
    }

    /// <summary>Stays hidden until the number changes: what was there before is no news.</summary>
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
