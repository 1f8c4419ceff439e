namespace Trovano;

// Sounds whose pitch rises when they follow each other quickly, so that a rich catch is heard as one event.
public sealed partial class AudioGlobal
{
    /// <summary>By how much the pitch rises, which is about a semitone.</summary>
    const float Twelfth = .08333f;

    public float alertCounterCooldown, cashCounterCooldown, multiplierCounterCooldown, pitchShift;
    public int alertCounter, cashCounter, multiplierCounter;

    public static void FXCurrency(int value, bool preventPitchShift)
    {
        int before = Here is { } audio ? Count(ref audio.cashCounterCooldown, ref audio.cashCounter, 1) : 0;
        string ev = value < 2 ? "FXCurrency01" : value < 10 ? "FXCurrency05" : value < 20 ? "FXCurrency10" : "FXCurrency20";
        Post(ev, preventPitchShift ? 1 : MathF.Min(1.5f, 1 + (before + 1) * Twelfth));
    }

    public static void UICurrencyMultiplier()
    {
        int before = Here is { } audio ? Count(ref audio.multiplierCounterCooldown, ref audio.multiplierCounter, 5) : 0;
        Post("UICurrencyMultiplier", MathF.Min(2.5f, 1 + (before + 1) * Twelfth));
    }

    public static void FXAlert(GameObject at)
    {
        int before = Here is { } audio ? Count(ref audio.alertCounterCooldown, ref audio.alertCounter, 2) : 0;
        Post("FXAlert", 1 + before * .12f, at);
    }

    public static void FXMissionProgress(float progress) => Post("FXMissionPoint", 1 + progress * Twelfth);
    public static void UICounter(float count) => Post("UICounter", Math.Clamp(.75f + count * .05f, 0, 3));

    static void Post(string ev, float pitch, GameObject? at = null)
    {
        Sounds.SetPitch(ev, pitch);
        Sounds.Post(ev, at);
    }

    /// <summary>Counts a sound, and returns how many there were shortly before.</summary>
    static int Count(ref float cooldown, ref int counter, float seconds)
    {
        cooldown = seconds;
        return counter++;
    }

    static void Calm(ref float cooldown, ref int counter)
    {
        if (cooldown > 0) cooldown -= Time.Step;
        if (cooldown <= 0) (cooldown, counter) = (0, 0);
    }

    public static void StartLoveCounter(bool isBreedingMatch)
    {
        Sounds.Post("FXLoveCounterStart");
        Sounds.Post(LoveCounter(isBreedingMatch));
    }

    /// <summary>The pitch hardly changes at first, and rises steeply at the end.</summary>
    public static void UpdateLoveCounter(float count, bool isBreedingMatch)
    {
        float shift = count * count * count * count;
        Here?.pitchShift = shift;
        Sounds.SetParameter(LoveCounter(isBreedingMatch), "Pitch", shift);
    }

    public static void StopLoveCounter()
    {
        Sounds.Stop("FXLoveCounter");
        Sounds.Stop("FXMatchCounter");
    }

    static string LoveCounter(bool isBreedingMatch) => isBreedingMatch ? "FXMatchCounter" : "FXLoveCounter";
}
