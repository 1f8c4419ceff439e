namespace Trovano;

public sealed class BuffData
{
    public BuffType type;
    public int param;
    public int timestamp;
}
