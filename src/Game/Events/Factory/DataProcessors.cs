/*
 * Turns records into events by way of processors, each of which claims one kind of record through
 * CanProcess. The claiming processor then names the configuration, finds the template and may
 * adjust the created event before and after its initialisation. The default one takes its template
 * from the configuration and adjusts nothing.
 */
namespace Trovano;

/// <summary>Knows how to make an event from one kind of record.</summary>
public interface ISpecialEventDataProcessor
{
    bool CanProcess(OnlineSpecialEventData record);
    string GetRelevantSpecialEventConfigId(OnlineSpecialEventData record);
    SpecialEventBase? LoadSpecialEventBasePrefab(OnlineSpecialEventData record, SpecialEventConfig config);
    void ProcessEventDataPreInitialization(OnlineSpecialEventData record, SpecialEventBase created);
    void ProcessEventDataPostInitialization(OnlineSpecialEventData record, SpecialEventBase created);
}

/// <summary>Makes the event from the template that its configuration names.</summary>
public class DefaultSpecialEventDataProcessor : ISpecialEventDataProcessor
{
    /// <summary>
    /// Compares the exact type, because "is" would also accept derived records, such as that of the
    /// new player's pass, which have processors of their own.
    /// </summary>
    public virtual bool CanProcess(OnlineSpecialEventData record) => record.GetType() == typeof(OnlineSpecialEventData);
    public string GetRelevantSpecialEventConfigId(OnlineSpecialEventData record) => record.eventId;

    public SpecialEventBase? LoadSpecialEventBasePrefab(OnlineSpecialEventData record, SpecialEventConfig config) =>
        Resources.Template("Events/" + config.loadEventPrefabPath)?.Get<SpecialEventBase>();

    public void ProcessEventDataPreInitialization(OnlineSpecialEventData record, SpecialEventBase created) { }
    public void ProcessEventDataPostInitialization(OnlineSpecialEventData record, SpecialEventBase created) { }
}

/// <summary>
/// Differs from its base only in the record it claims; the configuration still goes by the event's
/// id.
/// </summary>
public sealed class NewPlayerBPDataProcessor : DefaultSpecialEventDataProcessor
{
    public override bool CanProcess(OnlineSpecialEventData record) => record is NewPlayerBPOnlineData;
}
