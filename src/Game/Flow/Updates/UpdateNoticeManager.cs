namespace Trovano;

/// <summary>Presents what an update brought.</summary>
public sealed class UpdateNoticeManager : Singleton<UpdateNoticeManager>
{
    public Steps UIPushNotice(UIType uiType) { yield break; }
}
