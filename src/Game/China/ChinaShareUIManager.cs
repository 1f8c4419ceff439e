/*
 * Takes the availability of sharing from OnlineParameter; the other methods do nothing.
 */
namespace Trovano;

public sealed class ChinaShareUIManager : Singleton<ChinaShareUIManager>
{
    public bool ShareButtonIsAvailable() => OnlineParameter.ShareEnable();
    public void ShareCallBack(bool success) { }
    public void checkShow() { }
}
