/*
 * Offers nothing: it is never available, and its queue ends at once.
 */
namespace Trovano;

public sealed class BoostMediumGiftManager : Singleton<BoostMediumGiftManager>
{
    public bool IsAvailable() => false;
    public Steps PopupQueue() { yield break; }
}
