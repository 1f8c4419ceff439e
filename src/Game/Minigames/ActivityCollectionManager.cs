/*
 * Accepts home UI and notice checks, but does nothing with them.
 */
namespace Trovano;

public sealed class ActivityCollectionManager : Singleton<ActivityCollectionManager>
{
    public void AddHomeUI(Component homeUI) { }
    public void CheckNotice() { }
}
