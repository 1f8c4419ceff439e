namespace Trovano;

/// <summary>Hums at the stern, and tells during a cruise what it has earned.</summary>
public sealed class ZooAirshipSpace_EnergyGenerator : Component
{
    public Text? energyText;
    public Animator? energyAnim;

    /// <summary>Once for each cruise.</summary>
    public bool HasShown;

    public void ShowEnergyValue()
    {
        HasShown = true;
        if (!EnergyManager.IsNeeded) return;
        AudioGlobal.UIEnergyMultiplier();
        var energy = EnergyManager.Instance;
        energyText?.Value = energy.Energy < energy.energyMaximum ? $"+{energy.energyForOpenZoo}" : Texts.Get("MaxEnergy");
        energyAnim?.SetTrigger("addMoney");
    }
}
