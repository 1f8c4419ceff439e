namespace Trovano;

/// <summary>Dresses a festival's page: tells all its parts what the record says, once.</summary>
public sealed class GenericSeasonalSpecialEventMenuUI : SpecialEventUIBase
{
    public List<GenericSeasonalEventInjectableBase> seasonalEventInjectables = [];

    public void AddInjectable(GenericSeasonalEventInjectableBase injectable)
    {
        if (!seasonalEventInjectables.Contains(injectable)) seasonalEventInjectables.Add(injectable);
    }

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        if (GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData(owner.eventId) is not { } data) return;
        foreach (var part in seasonalEventInjectables) part.InjectGenericSeasonalData(data);
    }
}
