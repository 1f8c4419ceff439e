namespace Trovano;

/// <summary>What a racer has picked up, and how long it still helps him.</summary>
public sealed class PVPBuffController : Component
{
    sealed class BuffData
    {
        public PVPBuff type;
        public float timeLeft;
    }

    readonly List<BuffData> activeBuff = [];

    /// <summary>A second one of a kind lengthens the first.</summary>
    public void AddBuff(PVPBuff type, float time)
    {
        if (Find(type) is not { } buff) activeBuff.Add(buff = new() { type = type });
        buff.timeLeft = Math.Max(buff.timeLeft, 0) + time;
    }

    public void RemoveBuff(PVPBuff type) => activeBuff.RemoveAll(buff => buff.type == type);
    public void ClearBuff() => activeBuff.Clear();
    public float GetBuffTimeLeft(PVPBuff type) => Find(type)?.timeLeft ?? 0;

    BuffData? Find(PVPBuff type)
    {
        foreach (var buff in activeBuff)
            if (buff.type == type) return buff;
        return null;
    }

    public override void OnUpdate()
    {
        foreach (var buff in activeBuff)
            if (buff.timeLeft > 0) buff.timeLeft -= Time.Step;
    }
}
