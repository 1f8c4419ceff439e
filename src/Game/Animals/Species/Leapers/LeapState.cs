/*
 * Stages of a leap in the order in which LeapRoutine passes them, ending at none again.
 */
namespace Trovano;

public enum LeapState { none, preparing, jumping, recovering }
