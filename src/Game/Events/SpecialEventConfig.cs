namespace Trovano;

/// <summary>The template that an event is made from: its path below "Events/".</summary>
public sealed record SpecialEventConfig(string eventId, string loadEventPrefabPath);
