/*
 * Lists what a goal can count, numbered from None as 0.
 */
namespace Trovano;

public enum MediumEventsType { None, Coin, Ride, Run, Iap, Tame, Breed, Video }
