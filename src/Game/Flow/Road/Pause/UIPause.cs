namespace Trovano;

/// <summary>What a paused player can do.</summary>
public sealed class UIPause : Component
{
    public void UICallback_GameToZoo() => GM.Instance.TransitionGameToZoo();
    public void UICallback_Resume() => GM.Instance.Resume(isTransition: false);

    public void UICallback_SelfieBegin()
    {
        RateManager.Instance.InPauseUI = true;
        GM.Instance.SelfieFromPause();
    }
}
