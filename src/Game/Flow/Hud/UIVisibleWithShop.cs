/*
 * Ties an object's visibility to shopUI being alive, whenever RunCondition runs.
 */
namespace Trovano;

public sealed class UIVisibleWithShop : UIVisibleOnCondition
{
    public override bool ShouldBeVisible() => UIController.Instance.shopUI.Alive;
}
