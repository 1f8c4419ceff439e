namespace Trovano;

/// <summary>What the buttons of the pause menu do.</summary>
public sealed class UIPause : Component
{
    public void UICallback_GameToZoo() => GM.Instance.GoHomeFromThePause();
    public void UICallback_Resume() => GM.Instance.Resume(isTransition: false);

    /// <summary>The settings replace the menu until they are closed.</summary>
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
