namespace Trovano;

/// <summary>Air for a ride under water.</summary>
public class PickupOxygen : Pickup;
