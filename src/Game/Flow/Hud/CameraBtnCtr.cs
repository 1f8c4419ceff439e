/*
 * Show and Hide are empty, so calling them has no effect.
 */
namespace Trovano;

public sealed class CameraBtnCtr : Component
{
    public static void Show() { }
    public static void Hide() { }
}
