namespace Trovano;

/// <summary>Hides its object, unless the player reads Chinese or has the edition for China.</summary>
public sealed class TextEnableDecideByLanguage : Component
{
    public override void OnEnable() => Object.On = OstrixLocalization.IsChinaChannel() || OstrixLocalization.IsChineseLanguage();
}
