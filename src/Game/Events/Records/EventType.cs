namespace Trovano;

/// <summary>The kinds of festivals. What a record leaves out is taken from the usual look of its kind.</summary>
public enum EventType
{
    None, Halloween, Christmas, CNY, Anniversary, ChildrenDay, Easter, Summer, GenericSilverCoinBuffalo, GenericMidAutumn, Puzzle,
}

public static class EventTypeUtils
{
    /// <summary>Finds the kind with exactly this name.</summary>
    public static EventType ParseEventType(string text) =>
        Array.Find(Enum.GetValues<EventType>(), type => type.ToString() == text);
}
