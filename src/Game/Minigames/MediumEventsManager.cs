/*
 * Accepts progress for a kind of goal and discards it.
 */
namespace Trovano;

public sealed class MediumEventsManager : Singleton<MediumEventsManager>
{
    public void UpdateEventProgress(MediumEventsType type, int value, bool needSave) { }
}
