using System.Diagnostics.CodeAnalysis;

namespace Trovano;

/// <summary>Turns a record of the publisher into an event. How that is done depends on the kind of record.</summary>
public sealed class SpecialEventFactory
{
    readonly ISpecialEventDataProcessor[] dataProcessors =
        [new GenericSeasonalEventDataProcessor(), new NewPlayerBPDataProcessor(), new DefaultSpecialEventDataProcessor()];

    public ISpecialEventDataProcessor? GetDataProcessor(OnlineSpecialEventData record) => Array.Find(dataProcessors, processor => processor.CanProcess(record));

    public string? GetRelevantSpecialEventConfigId(OnlineSpecialEventData record) => GetDataProcessor(record)?.GetRelevantSpecialEventConfigId(record);

    public bool CreateSpecialEventBase(SpecialEventConfig config, OnlineSpecialEventData record,
        GameObject parent, [NotNullWhen(true)] out SpecialEventBase? created)
    {
        created = null;
        if (GetDataProcessor(record) is not { } processor || processor.LoadSpecialEventBasePrefab(record, config) is not { } template) return false;
        // The copy is switched off until all of it is in place.
        var copy = template.Object.Copy(parent: parent);
        created = copy.All<SpecialEventBase>(hidden: true).Find(static controller => controller.Enabled);
        if (created is null) return false;
        processor.ProcessEventDataPreInitialization(record, created);
        created.Initialise(record);
        processor.ProcessEventDataPostInitialization(record, created);
        return true;
    }
}
