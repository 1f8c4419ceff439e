namespace Trovano;

/// <summary>Only for those who read Chinese, and for the edition made for China.</summary>
public sealed class TextEnableDecideByLanguage : Component
{
    public override void OnEnable() => Object.On = OstrixLocalization.IsChinaChannel() || OstrixLocalization.IsChineseLanguage();
}
