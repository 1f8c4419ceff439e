namespace Trovano;

/// <summary>Greets the player in the zoo with one window at a time.</summary>
public sealed class UIPopupManager : Singleton<UIPopupManager>
{
    public void PopupQueueExecute() { }
    public void StopPopup() { }
    public void ContinuePopupExecute() { }
}
