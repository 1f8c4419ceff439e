namespace Trovano;

/// <summary>The graphics settings that the game begins with, before the player has changed any.</summary>
public sealed partial class AutoTuneManager : Singleton<AutoTuneManager>
{
    /// <summary>The event that is posted when the publisher sends better settings for this device.</summary>
    public const string SettingsEvent = nameof(SettingsEvent);

    const string Shadows = "ShadowsEnabled", Battery = "SaveBattery", Texture = "TextureQuality", Fence = "LowQualityFence", Animals = "AnimalCountInGenus";
    const int High = 1, Other = 2, UsualAnimals = 8;

    /// <summary>How many animals are shown depends on the size of the zoo: a zoo belongs to the first of these numbers that it exceeds.</summary>
    static readonly int[] buckets = [30, 24, 20, 17, 12, 6, 0];

    readonly AutoTuneKeyValuePair[] defaults = Content.Table<AutoTuneKeyValuePair>(AutoTuneKeyValuePair.Table);

    internal static IEnumerable<string> Keys => [Shadows, Battery, Texture, Fence, .. buckets.Select(static bucket => Animals + bucket)];

    public bool ShadowsEnabled() => Answer(Shadows, false);
    public bool SaveBattery() => Answer(Battery, false);
    public bool LowQualityFence() => Answer(Fence, false);

    /// <summary>1 is high quality; 2 would exclude high quality for good.</summary>
    public int TextureQuality() => Answer(Texture, "") == "high" ? High : Other;

    /// <summary>How many animals of a species stand in its pen at first, for a zoo with this many species.</summary>
    public int GetMaxInitialAnimalCount(int genusCount) => Answer(GetAnimalCountInGenusKey(genusCount), UsualAnimals);

    public static string GetAnimalCountInGenusKey(int genusCount) => Animals + buckets.First(bucket => bucket == 0 || genusCount > bucket);

    public AutoTuneKeyValuePair? GetKeyValuePair(string key) => Array.Find(defaults, pair => pair.Key == key);

    T Answer<T>(string key, T otherwise) => GetKeyValuePair(key)?.GetValue() is T value ? value : otherwise;
}
