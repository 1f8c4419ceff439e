namespace Trovano;

/// <summary>
/// An amount that can be earned on one device and spent on another while both are offline. Each device keeps its own totals, and the value is the sum
/// of all of them.
/// </summary>
public abstract class PersistantCurrency : IPersistent
{
    /// <summary>
    /// The name under which the amount of earlier versions is kept, which saved it as a single number. It is the same on every device, so a merge
    /// counts it once.
    /// </summary>
    const string Earlier = "earlier";

    Dictionary<string, CurrencyValue> devices = [];
    CurrencyValue own = new();
    GameData? document;

    protected PersistantCurrency(string key, bool allowNegative, double defaultValue)
    {
        (Key, AllowNegative, DefaultAmount) = (key, allowNegative, defaultValue);
        Join();
    }

    /// <summary>Turns to the document of the current player, who may have logged in since the last use.</summary>
    void Join()
    {
        if (document == DataManager.Document) return;
        DataManager.InitDataManager();
        document = DataManager.Document;
        DataManager.CloudPrefs[Key] = this;
        DataManager.InitializeCurrency(Key);
        Load(false);
    }

    public string Key { get; }
    public bool AllowNegative { get; }

    protected double DefaultAmount { get; }

    /// <summary>A merge can bring the total below zero. The next read sets it back to 0.</summary>
    protected double Amount
    {
        get
        {
            double total = DefaultAmount + Added + Subtracted;
            if (total >= 0 || AllowNegative) return total;
            Amount = 0;
            return 0;
        }
        set
        {
            double others = Added + Subtracted - own.Value;
            own.Value = (AllowNegative ? value : Math.Max(value, 0)) - DefaultAmount - others;
        }
    }

    protected double Added => Sum(static share => share.Additions);
    protected double Subtracted => Sum(static share => share.Subtractions);

    double Sum(Func<CurrencyValue, double> side)
    {
        Join();
        double sum = 0;
        foreach (var (_, share) in devices) sum += side(share);
        return sum;
    }

    public virtual void Flush() => DataManager.SetCurrencyValues(Key, devices);

    /// <summary>This device's totals are in the document from the start, so that a merge always finds them.</summary>
    public virtual void Load(bool isNeedMerge)
    {
        devices = DataManager.GetCurrencyValues(Key)!;
        if (!devices.TryGetValue(DeviceID, out own!)) devices[DeviceID] = own = new();
        if (!DataManager.HasKey(Key)) return;
        if (!devices.TryGetValue(Earlier, out var earlier)) devices[Earlier] = earlier = new();
        earlier.MergeWith(new(DataManager.GetInt(Key)));
    }

    public virtual void Reset()
    {
        Join();
        DataManager.ResetSyncableCurrency(Key);
        Load(false);
    }

    static string DeviceID => OstrixDeviceID.GerDeviceID();
}
