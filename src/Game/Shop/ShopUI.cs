namespace Trovano;

/// <summary>The shop. The HUD has none yet.</summary>
public sealed class ShopUI : Component
{
    public enum PageTarget { Coins, Energy, Animals, Sales, AnimalsEnergy, Subscribe, UnlockMap, Badge, Gifts, None = 100 }

    public override void OnCreate() => Object.Add<UIBack>().hideUIEvent.Add(static () => UIController.Instance.HideShop());

    public void MoveToPage(PageTarget target, bool ignoreSales) { }
    public void HideShop() => Object.On = false;
}
