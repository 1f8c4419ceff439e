namespace Trovano;

/// <summary>A picture that readers of simplified Chinese see in another form.</summary>
public sealed class SpecialEventImage : Component
{
    public Image? target;
    public Sprite? globalSprite, chinaSprite;

    public override void OnEnable()
    {
        if (target.Alive) target.Sprite = Texts.Language == "zh-CN" ? chinaSprite : globalSprite;
    }
}
