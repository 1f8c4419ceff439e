/*
 * Reports the gift as unavailable; its popup queue has no steps.
 */
namespace Trovano;

public sealed class NewUserZooExpansionGiftManager : Singleton<NewUserZooExpansionGiftManager>
{
    public bool IsAvailable() => false;
    public Steps PopupQueue() { yield break; }
}
