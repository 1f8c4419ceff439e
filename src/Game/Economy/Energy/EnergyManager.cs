namespace Trovano;

public sealed class EnergyManager : Singleton<EnergyManager>
{
    public bool HasEnergy() => true;
    public void EarnEnergy(int amount, bool energyCapped) { }
    public void EarnCannisters(int amount, bool cannisterCap) { }
}
