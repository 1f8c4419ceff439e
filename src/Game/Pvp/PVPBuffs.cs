/*
 * Keeps no state: whichever buff is asked for has no time left.
 */
namespace Trovano;

public sealed class PVPBuffs
{
    public float GetBuffTimeLeft(PVPBuff buff) => 0;
}
