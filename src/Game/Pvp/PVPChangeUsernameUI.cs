/*
 * Can be attached as a component, but its method does nothing.
 */
namespace Trovano;

public sealed class PVPChangeUsernameUI : Component
{
    public void TutorialMode() { }
}
