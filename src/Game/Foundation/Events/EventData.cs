namespace Trovano;

/// <summary>Whatever travels with a posted event.</summary>
public interface EventData;
