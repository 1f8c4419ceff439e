namespace Trovano;

/// <summary>Closes the buttons under a friend's row when the player scrolls the list.</summary>
public sealed class ScrollValueChange : Component, IBeginDrag, IDrag
{
    const float FarEnoughPixels = 30;

    float lastPosY;

    public void OnBeginDrag(PointerEvent e) => lastPosY = e.Position.Y;

    public void OnDrag(PointerEvent e)
    {
        if (MathF.Abs(e.Position.Y - lastPosY) > FarEnoughPixels) Object.GetInParents<PlayerFriendUI>()?.HideFriendItemBtns();
    }
}
