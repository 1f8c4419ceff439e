namespace Trovano;

/// <summary>Presents what an update brought, when the publisher pushes a notice of it.</summary>
public sealed class UpdateNoticeManager : Singleton<UpdateNoticeManager>
{
    readonly GameWindow races = new("notice/PvPUpdateRoot");

    /// <summary>The queue of greetings waits until it is closed.</summary>
    public Steps UIPushNotice(UIType uiType)
    {
        if (uiType == UIType.PVPNoticePush) yield return All(races.OpenUntilClosed());
    }
}
