namespace Trovano;

/// <summary>The energy generator at the stern. During a cruise it shows how much energy it has earned.</summary>
public sealed class ZooAirshipSpace_EnergyGenerator : Component
{
    public Text? energyText;
    public Animator? energyAnim;

    /// <summary>True after it has been shown in this cruise.</summary>
    public bool HasShown;

    public void ShowEnergyValue()
    {
        HasShown = true;
        if (!EnergyManager.IsNeeded) return;
        AudioGlobal.UIEnergyMultiplier();
        var energy = EnergyManager.Instance;
        energyText?.Value = ZooAirshipBase.Filling(energy.energyForOpenZoo, energy.energyMaximum - energy.Energy);
        energyAnim?.SetTrigger("addMoney");
    }
}
