namespace Trovano;

/// <summary>What a paused player can do.</summary>
public sealed class UIPause : Component
{
    public void UICallback_GameToZoo() => GM.Instance.TransitionGameToZoo();
    public void UICallback_Resume() => GM.Instance.Resume(isTransition: false);

    /// <summary>They take the place of the menu until they are closed.</summary>
    public void UICallback_Settings()
    {
        Object.On = false;
        UIController.Instance.ShowSettingsScreen();
    }

    public void UICallback_SelfieBegin()
    {
        RateManager.Instance.InPauseUI = true;
        GM.Instance.SelfieFromPause();
    }
}
