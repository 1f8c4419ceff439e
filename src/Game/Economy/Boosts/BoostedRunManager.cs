/*
 * Reports boosted rides as unavailable: both scales are 1, which leaves a multiplied chance
 * unchanged, ticket counts are 0, and the methods do nothing.
 */
namespace Trovano;

public sealed class BoostedRunManager : Singleton<BoostedRunManager>
{
    public bool IsBoostActive => false;
    public float RareAnimalSpawnChanceBoostedScale => 1;
    public float GlobalRareAnimalSpawnChanceScale => 1;
    public int ticketsFromZooTours => 0;
    public int TicketCount => 0;
    public bool IsUnlocked() => false;
    public void Initialise() { }
    public void OnPlayerReset() { }
    public void EarnTickets(int delta) { }
}
