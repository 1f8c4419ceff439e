namespace Trovano;

// The voices of the animals.
public sealed partial class AudioGlobal
{
    /// <param name="probability">In percent. Horses always have something to say.</param>
    public static void Bark(GameObject at, GenusName genus, string animalID, int probability, bool isSad, bool isBaby)
    {
        if (genus == GenusName.human) return;
        if (Here is { gameIsPaused: true } && GM.Instance.gameState != GameState.Zoo) return;
        if (genus != GenusName.horse && probability < 100 && World.Dice.Range(0, 100) > probability) return;

        // A cow that pays is heard paying.
        if (genus == GenusName.epic && animalID == "buffalo6")
        {
            Sounds.Post("FXCoinDropped", at);
            Sounds.Post("CashCowCoins", at);
        }
        var voice = AnimalVoice.Of(genus, animalID);
        string ev = genus == GenusName.vip ? VipAnimalSound(animalID) : voice.Voice;
        if (isSad) ev = SadOf(ev);
        if (ev != "") Post(ev, isBaby ? voice.BabyPitch : voice.Pitch, at);
    }

    /// <summary>To be run as a routine by whoever is to bark.</summary>
    public static Steps BarkDelayed(float delayTime, GameObject at, GenusName genus, string animalID, int probability, bool isSad, bool isBaby)
    {
        yield return Seconds(delayTime);
        Bark(at, genus, animalID, probability, isSad, isBaby);
    }

    /// <summary>A guest sounds like its species, and one that nobody knows keeps silent.</summary>
    public static string VipAnimalSound(string animalID) => AnimalVoice.OwnOf(GenusName.vip, animalID)?.Voice ?? "";

    /// <summary>Only some can be heard being sad; the others suffer in silence.</summary>
    static string SadOf(string ev) => ev switch
    {
        "BarkOstrich" => "BarkOstrichSad",
        "BarkZebra" => "BarkZebraSad",
        "BarkElephant" => "BarkElephantSad",
        "BarkWolf" => "BarkWolfSad",
        "BarkBear" => "BarkBearSad",
        "BarkVulture" => "BarkVultureSad",
        _ => "",
    };
}
