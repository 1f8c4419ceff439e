/*
 * Names the animator parameters through which game code steers the HUD. Callers pass a trigger to
 * UIController.InvokeAnimation, which adjusts the splash and the zoo UI and then sets it on the
 * animator; HudStates.Build wires the same strings to states. Several triggers may share one
 * state: gameEnd, gameEndNoEnergy, gameEndBoosted and gameEndAfrTut all lead to UI_gameOver.
 */
namespace Trovano;

/// <summary>The triggers of the HUD. <see cref="HudStates"/> says where each of them leads.</summary>
public sealed partial class UIController
{
    /// <summary>
    /// These must stay compile-time constants, because InvokeAnimation uses them in switch cases
    /// and patterns. The two mission triggers move a layer of their own, so they leave the current
    /// screen state as it is.
    /// </summary>
    public const string
        animTriggerAppStart = "appOpen",
        animTriggerZooOpen = "zooOpen",
        animTriggerGameStart = "gameStart",
        animTriggerSettings = "settings",
        animTriggerMenu = "menu",
        animTriggerTrader = "trader",
        animTriggerTransitioning = "transitioning",

        animTriggerCharacterSelect = "characterSelect",
        animTriggerCharacterSelect2 = "characterSelect2",
        animTriggerAnimalCapture = "animalCapture",
        animTriggerSelfieMode = "selfieMode",
        animTriggerSelfieTaken = "selfieTaken",

        animTriggerGameEnd = "gameEnd",
        animTriggerGameEndNoEnergy = "gameEndNoEnergy",
        animTriggerGameEndBoosted = "gameEndBoosted",
        animTriggerGameEndAfricaTut = "gameEndAfrTut",
        animTriggerGameEndBars = "gameEndBars",
        animTriggerGameEndMissions = "gameEndMissions",

        animTriggerCruiseStart = "zooCruiseStart",
        animTriggerCruisePassengerCount = "zooCruisePassengerCount",
        animTriggerCruiseOptions = "zooCruiseOptions",
        animTriggerCruiseOptionsAds = "zooCruiseOptionsAds",
        animTriggerCruisePassengersEntering = "zooCruisePassengersEntering",
        animTriggerCruiseSequenceFinished = "zooCruiseSequenceFinished",
        animTriggerZooCruiseIAPEnter = "zooCruiseIAPEnter",
        animTriggerZooCruiseIAPComplete = "zooCruiseIAPComplete",

        animTriggerZooMissionsShow = "zooShowMissions",
        animTriggerZooMissionsHide = "zooHideMissions",

        /// The ring around the rider fills while this is set.
        animBoolRadialCapturing = "capturing";
}
