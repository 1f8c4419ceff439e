/*
 * Shows how many boost tickets the player has, letting the base class run the number to each new
 * amount, and opens the shop on a touch.
 */
namespace Trovano;

public sealed class BoostTicketCounterUI : RunningCounter
{
    public Text? tickCountText;

    protected override int Amount => BoostedRunManager.Instance.TicketCount;

    /// <summary>
    /// The cast cuts the fraction off, so 2.9 on the way to 3 still reads 2.
    /// </summary>
    protected override void Refresh(double shown) => tickCountText.Live?.Write($"{(int)shown}");

    public void UIResponse_OpenShop() => UIController.Instance.ShowShop();
}
