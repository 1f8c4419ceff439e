namespace Trovano;

/// <summary>The wardrobe, with lassos, hats and the rider's looks.</summary>
public sealed partial class UIController
{
    public GameObject? hatRoot, hatSelectionRoot, hatRewardRoot;
    public Camera? hatSelectionCamera;

    public CharacterEquipmentSettingUI? characterEquipmentSettingUI => field ??= hatSelectionRoot?.Get<CharacterEquipmentSettingUI>();

    /// <summary>Where new windows must be added so that they can be seen: the wardrobe covers the rest of the HUD.</summary>
    public GameObject? Foremost => hatRoot is { Alive: true, Shown: true } ? hatRoot : uiAnim.Live?.Object;

    /// <summary>Opens the wardrobe at one of its tabs.</summary>
    public void ShowHatSelection(CharacterEquipmentUIBase.UIType tab = CharacterEquipmentUIBase.UIType.Lasso)
    {
        characterEquipmentSettingUI?.Show(isTutorial: true, tab);
        Report.Event(ThinkingDataBaseEventsConstants.EVENT_BASE_EVENT, (ThinkingDataBaseEventsConstants.PK_HAT_BUTTON_CLICK, 1));
    }

    public void HideHatSelection()
    {
        characterEquipmentSettingUI?.Hide();
        Report.Event(ThinkingDataBaseEventsConstants.EVENT_BASE_EVENT, (ThinkingDataBaseEventsConstants.PK_WEAR_HAT, 1));
    }
}
