namespace Trovano;

/// <summary>A festival with tokens, shop and tasks of its own.</summary>
public class SpecialEventBase
{
    public string eventId = "";
    public Sprite? tokensCollectedIcon;

    public virtual bool IsEventUnlocked() => false;
    public virtual void EarnTokens(int count) { }
    public virtual void ShowMenuUI(string tab, int seconds) { }
}
