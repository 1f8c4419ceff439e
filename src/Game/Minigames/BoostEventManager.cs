namespace Trovano;

public sealed class BoostEventManager : Singleton<BoostEventManager>
{
    public LuckyDrawBuffType GetCurrentSelectBuffType() => LuckyDrawBuffType.None;
    public int GetCurrentSelectBuffValue() => 0;
    public void BuffEffectStarFrom(float positionZ) { }
    public void AddBuffCountByBoostPackage(int count) { }

    /// <summary>The play button may lead here; the way goes on to the run.</summary>
    public void ShowMainUI() => GM.Instance.TransitionZooToGame();
}
