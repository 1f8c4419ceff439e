/*
 * Reports no gift as available and gives an empty popup queue.
 */
namespace Trovano;

public sealed class BoostSmallExpansionGiftManager : Singleton<BoostSmallExpansionGiftManager>
{
    public bool IsAvailable() => false;
    public Steps PopupQueue() { yield break; }
}
