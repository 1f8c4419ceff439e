/*
 * Tells whether start-up is over: HandOver sets COMPLETE, INITIALISING is the default.
 */
namespace Trovano;

public enum StartStatus { INITIALISING, COMPLETE }
