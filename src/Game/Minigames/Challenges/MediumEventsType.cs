namespace Trovano;

/// <summary>What a goal counts. No goal counts purchases yet.</summary>
public enum MediumEventsType { None, Coin, Ride, Run, Iap, Tame, Breed, Video }
