namespace Trovano;

// The voices of the animals.
public sealed partial class AudioGlobal
{
    /// <param name="probability">How likely the animal makes a sound, in percent. Horses always do.</param>
    public static void Bark(GameObject at, GenusName genus, string animalID, int probability, bool isSad, bool isBaby)
    {
        if (genus == GenusName.human) return;
        if (Here is { gameIsPaused: true } && GM.Instance.gameState != GameState.Zoo) return;
        if (genus != GenusName.horse && probability < 100 && World.Dice.Range(0, 100) > probability) return;

        // The cow that pays coins also sounds like them.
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

    /// <summary>A routine, to be run by the animal that makes the sound.</summary>
    public static Steps BarkDelayed(float delayTime, GameObject at, GenusName genus, string animalID, int probability, bool isSad, bool isBaby)
    {
        yield return Seconds(delayTime);
        Bark(at, genus, animalID, probability, isSad, isBaby);
    }

    /// <summary>The voice of a guest of honour. Only guests with a voice of their own have one here; for all others this is empty.</summary>
    public static string VipAnimalSound(string animalID) => AnimalVoice.OwnOf(GenusName.vip, animalID)?.Voice ?? "";

    /// <summary>Some voices have a sad version. All other animals are silent when they are sad.</summary>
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
