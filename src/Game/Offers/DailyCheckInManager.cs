/*
 * Reports itself as not enabled, and its popup steps end at once.
 */
namespace Trovano;

public sealed class DailyCheckInManager : Singleton<DailyCheckInManager>
{
    public bool IsEnable() => false;
    public Steps PopupQueue() { yield break; }
}
