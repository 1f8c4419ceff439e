/*
 * Answers callers as if no lucky draw were running: queries give false or 0, actions do nothing,
 * and the popup queue ends at once.
 */
namespace Trovano;

public sealed class LuckyDrawManager : Singleton<LuckyDrawManager>
{
    public bool IsLuckDrawEnable() => false;
    public bool IsSetBuffValue(LuckyDrawBuffType type) => false;
    public void OpenLuckyDraw() { }
    public int GetLuckydrawBuffValue() => 0;
    public Steps PopupQueue() { yield break; }
    public void BuffEffectStarFrom(float positionZ) { }
    public void AddDrawTicketNumber(int count) { }
}
