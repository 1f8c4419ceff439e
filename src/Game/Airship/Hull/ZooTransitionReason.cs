/*
 * Arriving with Cruise skips the showing of caught animals and babies.
 */
namespace Trovano;

public enum ZooTransitionReason { None, Breeding, Cruise }
