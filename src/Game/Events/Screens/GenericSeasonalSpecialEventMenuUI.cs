namespace Trovano;

/// <summary>Hands the festival's record to all parts of its page once, so that they take their colours, pictures and texts from it.</summary>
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
