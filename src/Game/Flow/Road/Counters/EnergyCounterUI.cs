/*
 * Shows an amount of energy as a number and as a bar, and on a touch opens the energy page of the
 * shop or explains what the energy is for. The base class calls Refresh while the number runs. A
 * subclass swaps the amount, maximum, explanation and sale through the virtual properties.
 */
namespace Trovano;

public class EnergyCounterUI : RunningCounter
{
    const float SecondsToRead = 4;

    public Text? energyText;
    public Bar? energySlider;

    protected virtual int Brim => EnergyManager.Instance.energyMaximum;
    protected override int Amount => EnergyManager.Instance.Energy;

    protected override void Refresh(double shown)
    {
        energyText.Live?.Write($"{(int)shown:n0}");
        // The clamp keeps the bar full when there is more than the maximum, as bought energy is
        // not capped: 150 of 100 gives 1, not 1.5.
        energySlider.Live?.Part = (float)Math.Clamp(shown / Brim, 0, 1);
        UIController.Existing?.UpdatePlayButton();
    }

    protected virtual string WhatFor => "energyWhatFor";

    /// <summary>Whether energy is used up on this airship. On others a touch only explains what it is for.</summary>
    protected virtual bool IsSoldHere => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE;

    public void UIResponse_OpenEnergyShop()
    {
        if (IsSoldHere) UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Energy, ignoreSales: true);
        else UIToast.ShowToastClear(Texts.Get(WhatFor), SecondsToRead);
    }
}
