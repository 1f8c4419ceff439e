/*
 * The phases of the rider; riding is the default value, so Player sets its field to
 * waitingForStart.
 */
namespace Trovano;

public enum PlayerState { riding, flying, landing, crashed, waitingForStart, UI }
