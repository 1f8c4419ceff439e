/*
 * Gives each event on the airship its sound, by posting one or two names through Sounds at once.
 * Nothing is kept between calls, and no method here relies on another. Only the cameras and
 * fireworks take an object, at which their sound is posted.
 */
namespace Trovano;

// The sounds on the airship: enclosures, chosen animals, love and upgrades.
public sealed partial class AudioGlobal
{
    public static void SelectAnimal() => Sounds.Post("UIPop");
    public static void SelectBabyAnimal() => Sounds.Post("UIPopBaby");
    public static void DeselectAnimal() => Sounds.Post("UIPopReverse");
    public static void SelectEnclosure() => Sounds.Post("UISelect");
    public static void SwitchEnclosure() => Sounds.Post("UISwitch");

    /// <summary>
    /// Includes the sound of UIConfirm, so a button that calls this should not call UIConfirm too,
    /// or that sound is posted twice.
    /// </summary>
    public static void UIUpgradeEnclosure()
    {
        Sounds.Post("UIConfirm");
        Sounds.Post("UIUpgradeEnclosure");
    }

    public static void UIUpgradeShipFlash() => Sounds.Post("UIUpgradeShipFlash");

    /// <summary>Plays nothing: only the flash after it is heard.</summary>
    public static void UIUpgradeShipCharge() { }

    public static void LimoDoorOpen() => Sounds.Post("LimoDoorOpen");
    public static void FXCurrencyZoo() => Sounds.Post("FXCurrencyZoo");
    public static void FXCameras(GameObject at) => Sounds.Post("FXCameras", at);
    public static void FXFireworks(GameObject at) => Sounds.Post("FXFireworks", at);
    public static void UIPartyBurst() => Sounds.Post("FXPartyBurst");

    public static void Rainbow() => Sounds.Post("FXRainbow");
    public static void BalloonComesDown() => Sounds.Post("FXBalloonComesDown");

    public static void FallInLove() => Sounds.Post("UIFallInLove");
    public static void MatchMade() => Sounds.Post("UIMatchMade");
    /// <summary>
    /// Shares its sound with MatchMade, so a change to UIMatchMade is heard in both places. To tell
    /// them apart, post another name here.
    /// </summary>
    public static void StartBreeding() => Sounds.Post("UIMatchMade");
    public static void BreedingComplete() => Sounds.Post("UIBreedingComplete");

    public static void LoveEnd() => Sounds.Post("UILoveDing");

    public static void MatchPrompt()
    {
        Sounds.Post("UICounter");
        Sounds.Post("UIStartBreeding");
    }
}
