namespace Trovano;

/// <summary>Bonuses that last for some time. What each does is up to whoever asks for it.</summary>
public sealed class BuffManager : Singleton<BuffManager>
{
    static readonly BuffType[] types = Enum.GetValues<BuffType>();

    readonly CloudString buffData = new("BuffManager_buffData", PersistenceType.HighestAndLatest);
    readonly List<BuffData> activeBuff = [];
    string known = "";
    int running;

    public List<BuffConfig> buffConfigs = BuffConfig.All;

    public override void OnCreate() => Read();

    void Read()
    {
        known = buffData.Value;
        activeBuff.Clear();
        activeBuff.AddRange(known.Split(',').Select(BuffData.Parse).OfType<BuffData>());
    }

    /// <summary>While a run stands still one sees what helps. The zoo's screen of missions has a list of its own.</summary>
    public override void OnStart()
    {
        if (UIController.Instance.uiAnim?.Object.Find("MissionGame/GameView/Helps/BuffContainer") is { } list)
            GamePrefabsLoader.LoadUiPrefabs("Buff/BuffListUI", list)?.On = true;
    }

    public override void OnUpdate()
    {
        // Another device's game has arrived.
        if (!ReferenceEquals(known, buffData.Value)) Read();
        int last = running;
        running = 0;
        foreach (var buff in activeBuff)
            if (buff.SecondsLeft > 0) running++;
        // One that has ended stays written down until the next one comes: the clock may have been ahead for a moment.
        if (running != last) OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SUBSCRIBE_EFFECT);
    }

    /// <summary>Of two of a kind, the older one counts.</summary>
    public BuffData? GetBuffData(BuffType type)
    {
        foreach (var buff in activeBuff)
            if (buff.type == type && buff.SecondsLeft > 0) return buff;
        return null;
    }

    /// <summary>A wait with the help of such a buff. What it has shortened stays short when it ends: no clock jumps back.</summary>
    /// <param name="since">Seconds since the wait began.</param>
    public int Shortened(BuffType type, int wait, int since = 0)
    {
        foreach (var buff in activeBuff)
            if (buff.type == type && buff.SecondsLeft > -since) return (int)(wait - buff.param / 100f * wait);
        return wait;
    }

    /// <summary>The same buff again lasts longer; one of another strength runs beside it.</summary>
    public void AddBuff(BuffType type, int seconds, int param)
    {
        if (type == BuffType.None || seconds < 0) return;
        if (param < 1) param = GetBuffConfig(type)?.defaultParam ?? param;
        int same = activeBuff.FindLastIndex(buff => buff.type == type && buff.param == param), left = same < 0 ? 0 : Math.Max(0, activeBuff[same].SecondsLeft);
        var buff = BuffData.FromNow(type, param, left + seconds);
        // Others that have ended stay: the clock may be ahead today. There are few kinds.
        if (left > 0) activeBuff[same] = buff;
        else
        {
            if (same >= 0) activeBuff.RemoveAt(same);
            activeBuff.Add(buff);
        }
        Save();
    }

    public void RemoveBuff(BuffType type)
    {
        activeBuff.RemoveAll(buff => buff.type == type);
        Save();
    }

    public void ClearBuff()
    {
        if (activeBuff.Count == 0) return;
        activeBuff.Clear();
        Save();
    }

    public void Save()
    {
        buffData.Value = known = string.Join(',', activeBuff);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SUBSCRIBE_EFFECT);
        Cloud.Provider.Storage.Save();
    }

    public BuffConfig? GetBuffConfig(BuffType type) => buffConfigs.Find(buff => buff.type == type);

    public BuffConfig? GetBuffConfig(string goodsId) => GetBuffConfig(TypeIn(goodsId));

    public string? GetBuffDesc(string goodsId) => Read(goodsId) is var (type, param) ? Describe(type, param > 0 ? param : GetBuffConfig(type)?.defaultParam ?? 0) : null;

    internal static string Describe(BuffType type, int param) => Texts.Format("buff_" + type, param);

    public void AddBuff(string goodsId, int seconds)
    {
        if (Read(goodsId) is var (type, param)) AddBuff(type, seconds, param);
    }

    static BuffType TypeIn(string goodsId) => Array.Find(types, type => goodsId.Contains(type.ToString(), StringComparison.OrdinalIgnoreCase));

    /// <summary>Rewards name buffs like "buff_moregold50", which is half as much gold again.</summary>
    static (BuffType Type, int Param)? Read(string goodsId)
    {
        string name = goodsId.Replace("buff_", "", StringComparison.OrdinalIgnoreCase);
        return TypeIn(name) is not BuffType.None and var type
            ? (type, OstrixNumbersUtils.ToInt(name.Replace(type.ToString(), "", StringComparison.OrdinalIgnoreCase)))
            : null;
    }
}
