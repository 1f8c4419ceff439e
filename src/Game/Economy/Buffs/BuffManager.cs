namespace Trovano;

/// <summary>Bonuses that last for some time. What each of them does is up to the code that asks for it.</summary>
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

    /// <summary>Shows the list of effects while a ride is paused. The zoo's screen of missions has a list of its own.</summary>
    public override void OnStart()
    {
        if (UIController.Instance.uiAnim?.Object.Find("MissionGame/GameView/Helps/AboveThePause/BuffContainer") is { } list)
            GamePrefabsLoader.LoadUiPrefabs("Buff/BuffListUI", list)?.On = true;
    }

    public override void OnUpdate()
    {
        // The saved game has been replaced by that of another device.
        if (!ReferenceEquals(known, buffData.Value)) Read();
        int last = running;
        running = 0;
        foreach (var buff in activeBuff)
            if (buff.SecondsLeft > 0) running++;
        // Nothing is removed here. If the clock is ahead for a moment, a buff that seems to have ended comes back.
        if (running != last) OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SUBSCRIBE_EFFECT);
    }

    /// <summary>If two buffs of a kind run, the older one counts.</summary>
    public BuffData? GetBuffData(BuffType type)
    {
        foreach (var buff in activeBuff)
            if (buff.type == type && buff.SecondsLeft > 0) return buff;
        return null;
    }

    /// <summary>
    /// How long a wait is with the help of such a buff. A buff that ends during the wait still shortens all of
    /// it, so that no countdown jumps back.
    /// </summary>
    /// <param name="since">How many seconds ago the wait began.</param>
    public int Shortened(BuffType type, int wait, int since = 0)
    {
        foreach (var buff in activeBuff)
            if (buff.type == type && buff.SecondsLeft > -since) return (int)(wait - buff.param / 100f * wait);
        return wait;
    }

    /// <summary>Makes a buff of the same strength last longer. One of another strength runs beside it.</summary>
    public void AddBuff(BuffType type, int seconds, int param)
    {
        if (type == BuffType.None || seconds < 0) return;
        if (param < 1) param = GetBuffConfig(type)?.defaultParam ?? param;
        int same = activeBuff.FindLastIndex(buff => buff.type == type && buff.param == param), left = same < 0 ? 0 : Math.Max(0, activeBuff[same].SecondsLeft);
        var buff = BuffData.FromNow(type, param, left + seconds);
        // Other buffs that have ended stay in the list, because the clock may be ahead today. There are few kinds, so the list stays short.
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

    public string? GetBuffDesc(string goodsId) =>
        Read(goodsId) is var (type, param) ? Describe(type, param > 0 ? param : GetBuffConfig(type)?.defaultParam ?? 0) : null;

    internal static string Describe(BuffType type, int param) => Texts.Format("buff_" + type, param);

    public void AddBuff(string goodsId, int seconds)
    {
        if (Read(goodsId) is var (type, param)) AddBuff(type, seconds, param);
    }

    static BuffType TypeIn(string goodsId) => Array.Find(types, type => goodsId.Contains(type.ToString(), StringComparison.OrdinalIgnoreCase));

    /// <summary>Reads the name of a buff reward: "buff_moregold50" is 50 percent more gold.</summary>
    static (BuffType Type, int Param)? Read(string goodsId)
    {
        string name = goodsId.Replace("buff_", "", StringComparison.OrdinalIgnoreCase);
        return TypeIn(name) is not BuffType.None and var type
            ? (type, OstrixNumbersUtils.ToInt(name.Replace(type.ToString(), "", StringComparison.OrdinalIgnoreCase)))
            : null;
    }
}
