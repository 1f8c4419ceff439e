/*
 * Turns what happens on screens into sounds: a caller names the event, and the method posts the
 * sound with the matching name through Sounds. Nothing is remembered between calls, so they can
 * come in whatever order the screens need, with or without a scene. The sounds are posted without
 * an object, since they belong to no place in the world. Two methods are empty, so their callers
 * can report an event that makes no sound.
 */
namespace Trovano;

// The sounds of screens, buttons and counters.
public sealed partial class AudioGlobal
{
    public static void UIConfirm() => Sounds.Post("UIConfirm");
    public static void UIClick() => Sounds.Post("UIClick");
    public static void UIClickBack() => Sounds.Post("UIClickBack");
    public static void UIClickDisabled() => Sounds.Post("UIClickDisabled");
    public static void UICamera() => Sounds.Post("UICamera");
    public static void UIDialogue() => Sounds.Post("UIDialogue");
    public static void UISlide() => Sounds.Post("UISlide");
    public static void UIScribble() => Sounds.Post("UIScribble");
    public static void UIRandomize() => Sounds.Post("UIRandomize");

    /// <summary>
    /// Posts its sounds in one go, with no delay between them, so they are heard together: two on
    /// an ordinary day, three when isBirthday is true.
    /// </summary>
    public static void UIClickPay(bool isBirthday)
    {
        if (isBirthday) Sounds.Post("ImpactBirthday");
        Sounds.Post("UIClickConfirm");
        Sounds.Post("UIClickPay");
    }

    public static void UISwitchZoo() => Sounds.Post("UISwitchZoo");
    public static void UIMap() => Sounds.Post("UIMap");
    /// <summary>
    /// UIMapMoveFinished does not stop this sound, so it has to end by itself. A looping sound
    /// under this name would need a Sounds.Stop there.
    /// </summary>
    public static void UIMapMove() => Sounds.Post("UIMapMove");

    /// <summary>Plays nothing: the map stops silently.</summary>
    public static void UIMapMoveFinished() { }

    public static void UIUpgradeMap() => Sounds.Post("UIUpgradeMap");

    public static void UIMissionComplete() => Sounds.Post("UIMissionComplete");
    public static void UIMissionCompleteTick() => Sounds.Post("UIMissionCompleteTick");
    public static void UICounterMini() => Sounds.Post("UICounterMini");
    public static void UICurrencyNoMultiplier() => Sounds.Post("UICurrencyNoMultiplier");
    public static void UIEnergyMultiplier() => Sounds.Post("UIEnergyMultiplier");
    public static void UIDoublePassengers() => Sounds.Post("UIDoublePassengers");
    public static void UINewAnimalsSighted() => Sounds.Post("UINewAnimalsSighted");
    public static void UINewAnimalCollected() => Sounds.Post("UINewAnimalCollected");

    public static void UIRevive() => Sounds.Post("UIRevive");
    public static void UIReviveCount() => Sounds.Post("UIReviveCount");
    public static void UIReviveCountFail() => Sounds.Post("UIReviveCountFail");
    /// <summary>
    /// The sound's name begins with FX, unlike the UI names around it, so SoundScenes lists it on
    /// the page of effects and not with the interface.
    /// </summary>
    public static void ReviveRooster() => Sounds.Post("FXReviveRooster");

    public static void UISwitchHat() => Sounds.Post("UISwitchHat");
    public static void UIChooseHat() => Sounds.Post("UIChooseHat");
    public static void UIHatAppear() => Sounds.Post("UIHatAppear");
    public static void UIHatCharge() => Sounds.Post("UIHatCharge");
    public static void UIUnlockHat() => Sounds.Post("UIUnlockHat");
    public static void UILevelSlide() => Sounds.Post("UILevelSlide");
    public static void UILevelUp() => Sounds.Post("UILevelUp");

    /// <summary>Does nothing, because the player's own music goes on beside the game.</summary>
    public static void IPodNotification(string message) { }
}
