namespace Trovano;

/// <summary>What is sent along with an event.</summary>
public interface EventData;
