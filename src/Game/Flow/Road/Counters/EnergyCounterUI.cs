namespace Trovano;

public class EnergyCounterUI : RunningCounter
{
    public Text? energyText;
    public Bar? energySlider;

    protected virtual int Brim => EnergyManager.Instance.energyMaximum;
    protected override int Amount => EnergyManager.Instance.Energy;

    protected override void Refresh(float shown)
    {
        energyText.Live?.Write($"{(int)shown:n0}");
        energySlider.Live?.Part = Math.Clamp(shown / Brim, 0, 1);
    }

    public void UIResponse_OpenEnergyShop() => UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Energy, ignoreSales: true);
}
