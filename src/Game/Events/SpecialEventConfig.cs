namespace Trovano;

/// <summary>Says of what an event is made: the path of its template below "Events/".</summary>
public sealed record SpecialEventConfig(string eventId, string loadEventPrefabPath);
