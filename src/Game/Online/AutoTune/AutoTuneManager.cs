namespace Trovano;

/// <summary>What the machine is asked to bear before the player has chosen anything.</summary>
public sealed partial class AutoTuneManager : Singleton<AutoTuneManager>
{
    /// <summary>On the bus: the publisher knows better what this device bears.</summary>
    public const string SettingsEvent = nameof(SettingsEvent);

    const string Shadows = "ShadowsEnabled", Battery = "SaveBattery", Texture = "TextureQuality", Fence = "LowQualityFence", Animals = "AnimalCountInGenus";
    const int High = 1, Other = 2, UsualAnimals = 8;

    /// <summary>A zoo with more species than this belongs to the bucket of that number.</summary>
    static readonly int[] buckets = [30, 24, 20, 17, 12, 6, 0];

    readonly AutoTuneKeyValuePair[] defaults = Content.Table<AutoTuneKeyValuePair>(AutoTuneKeyValuePair.Table);

    internal static IEnumerable<string> Keys => [Shadows, Battery, Texture, Fence, .. buckets.Select(static bucket => Animals + bucket)];

    public bool ShadowsEnabled() => Answer(Shadows, false);
    public bool SaveBattery() => Answer(Battery, false);
    public bool LowQualityFence() => Answer(Fence, false);

    /// <summary>1 is high; 2 would rule it out for good.</summary>
    public int TextureQuality() => Answer(Texture, "") == "high" ? High : Other;

    /// <summary>How many of a species stand in its pen at first.</summary>
    public int GetMaxInitialAnimalCount(int genusCount) => Answer(GetAnimalCountInGenusKey(genusCount), UsualAnimals);

    public static string GetAnimalCountInGenusKey(int genusCount) => Animals + buckets.First(bucket => bucket == 0 || genusCount > bucket);

    public AutoTuneKeyValuePair? GetKeyValuePair(string key) => Array.Find(defaults, pair => pair.Key == key);

    T Answer<T>(string key, T otherwise) => GetKeyValuePair(key)?.GetValue() is T value ? value : otherwise;
}
