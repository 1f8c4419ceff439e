namespace Trovano;

/// <summary>The wardrobe, with lassos, hats and the rider's looks.</summary>
public sealed partial class UIController
{
    public GameObject? hatRoot, hatSelectionRoot, hatRewardRoot;
    public Camera? hatSelectionCamera;

    public CharacterEquipmentSettingUI? characterEquipmentSettingUI => field ??= hatSelectionRoot?.Get<CharacterEquipmentSettingUI>();

    /// <summary>Where new windows must be added so that they can be seen: the wardrobe covers the rest of the HUD.</summary>
    public GameObject? Foremost => hatRoot is { Alive: true, Shown: true } ? hatRoot : uiAnim.Live?.Object;

    public void ShowHatSelection()
    {
        characterEquipmentSettingUI?.Show(isTutorial: true);
        Report.Event(ThinkingDataBaseEventsConstants.EVENT_BASE_EVENT, (ThinkingDataBaseEventsConstants.PK_HAT_BUTTON_CLICK, 1));
    }

    public void HideHatSelection()
    {
        characterEquipmentSettingUI?.Hide();
        Report.Event(ThinkingDataBaseEventsConstants.EVENT_BASE_EVENT, (ThinkingDataBaseEventsConstants.PK_WEAR_HAT, 1));
    }
}
