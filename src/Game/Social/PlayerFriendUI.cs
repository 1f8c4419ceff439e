/*
 * Accepts a request to hide friend item buttons and does nothing.
 */
namespace Trovano;

public sealed class PlayerFriendUI : Component
{
    public void HideFriendItemBtns() { }
}
