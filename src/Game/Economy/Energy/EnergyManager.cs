namespace Trovano;

public sealed class EnergyManager : Singleton<EnergyManager>
{
    public event Action? OnEnergyChanged;

    public int Energy => 0;
    public string OceanGameChargesLeftString => "";

    /// <summary>What a cruise brings.</summary>
    public int energyForOpenZoo => 0;
    public int cannisterForOpenZoo => 0;

    public int EnergyCount => Energy;

    public bool HasEnergy() => true;
    public void OnZooTransition() => OnEnergyChanged?.Invoke();
    public bool AdWatchOceanRun() => false;
    public bool GoldfishOceanRun() => false;
    public void EarnEnergy(int amount, bool energyCapped) => OnEnergyChanged?.Invoke();
    public void EarnCannisters(int amount, bool cannisterCap) { }
}
