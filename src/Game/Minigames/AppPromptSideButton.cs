/*
 * Switches its own object off whenever its view is refreshed.
 */
namespace Trovano;

public sealed class AppPromptSideButton : Component
{
    public void RefreshView() => Object.On = false;
}
