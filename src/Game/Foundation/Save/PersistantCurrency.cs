namespace Trovano;

/// <summary>
/// An amount that can be earned on one device and spent on another while both are offline: each device keeps its own
/// totals, and the value is the sum over all of them.
/// </summary>
public abstract class PersistantCurrency : IPersistent
{
    Dictionary<string, CurrencyValue> devices = [];
    CurrencyValue own = new();

    protected PersistantCurrency(string key, bool allowNegative, double defaultValue)
    {
        (Key, AllowNegative, DefaultAmount) = (key, allowNegative, defaultValue);
        DataManager.InitDataManager();
        DataManager.CloudPrefs[key] = this;
        DataManager.InitializeCurrency(key);
        Load(false);
    }

    public string Key { get; }
    public bool AllowNegative { get; }

    protected double DefaultAmount { get; }

    /// <summary>What a merge took below zero is made good at the next look.</summary>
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

    protected double Added
    {
        get
        {
            double sum = 0;
            foreach (var (_, share) in devices) sum += share.Additions;
            return sum;
        }
    }

    protected double Subtracted
    {
        get
        {
            double sum = 0;
            foreach (var (_, share) in devices) sum += share.Subtractions;
            return sum;
        }
    }

    public virtual void Flush() => DataManager.SetCurrencyValues(Key, devices);

    /// <summary>This device's share stands in the document from the start, so that no merge can pass it by.</summary>
    public virtual void Load(bool isNeedMerge)
    {
        devices = DataManager.GetCurrencyValues(Key)!;
        if (!devices.TryGetValue(DeviceID, out own!)) devices[DeviceID] = own = new();
    }

    public virtual void Reset()
    {
        DataManager.ResetSyncableCurrency(Key);
        Load(false);
    }

    static string DeviceID => "this-device";
}
