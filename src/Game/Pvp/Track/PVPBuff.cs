/*
 * Tells apart the race bonuses that PVPBuffController times, one entry per kind.
 */
namespace Trovano;

public enum PVPBuff { Invincible, TransferGate }
