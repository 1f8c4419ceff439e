/*
 * Runs the decoration list from opening to closing. RefreshView takes the set of one place, fills
 * the shelf with items, and then selects either the decoration the guide is about or the one that
 * is now equipped. A selection reaches UpdateSelectState, which stores the item and derives the
 * visible action button from it. Show and Hide switch the zoo's bars opposite to the list, and
 * closing by the back button also releases the camera.
 */
namespace Trovano;

/// <summary>The list of decorations for a place on the ship. It opens when the player taps the thing that stands there.</summary>
public sealed partial class DecorationShipInfoUI : Component
{
    public Text tokenText = null!, title_habitat = null!;
    public GameObject tokenTextPanel = null!, content = null!, button_Exchange = null!, button_Equiped = null!, Button_Get = null!;
    public ButtonFlash button_Replace = null!;
    public Image image = null!, place = null!;

    public DecorationWholeData? decorationWholeData { get; private set; }
    public List<DecorationInfoItemUI> decorationItemUIs { get; private set; } = [];
    public DecorationInfoItemUI? selectDecorationUI { get; private set; }
    int index;

    static DecorationManager Decorations => DecorationManager.Instance;
    static SpecialEventBase? Festival => SpecialEventManager.Instance.Festival;

    public void Show()
    {
        Object.On = true;
        UIController.Instance.ShowZooUI();
        ShowBars(false);
    }

    /// <summary>
    /// The guard matters because the rest has effects outside the list: without it, a call on a
    /// closed list would bring the bars back and call TakeOff.
    /// </summary>
    public void Hide()
    {
        if (!Object.On) return;
        // The guide may have blocked everything except this list's button, so it has to end here.
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.DecorationSwitchTutorial);
        Object.On = false;
        ShowBars(true);
        Decorations.TakeOff();
    }

    /// <summary>
    /// Does nothing while no live zoo screen exists; a zoo without side bars still gets its bottom
    /// bar switched.
    /// </summary>
    internal static void ShowBars(bool show)
    {
        if (UIController.Instance.zoo.Live is not { } zoo) return;
        zoo.LayerBarBottom(show);
        zoo.sides?.On = show;
    }

    /// <summary>Closes the list and moves the camera back over the deck.</summary>
    public void HideAddRestoreCamera()
    {
        Hide();
        RestoreCamera();
    }

    public void OnBackClick()
    {
        AudioGlobal.UIClickBack();
        HideAddRestoreCamera();
    }

    /// <summary>
    /// Clears the focus object together with both offsets, so no offset from the old focus is left
    /// for the next one.
    /// </summary>
    public void RestoreCamera()
    {
        var eye = CameraTargetZoo.Instance;
        (eye.focusObject, eye.focusObjectOffset, eye.focusObjectOffsetZ) = (null, Vector3.Zero, 0);
    }

    /// <summary>
    /// The set is stored and the items are built before anything is selected, because the selection
    /// searches decorationItemUIs and UpdateButtonState compares with decorationWholeData.
    /// </summary>
    public void RefreshView(DecorationWholeData set, DecorationSelectType type)
    {
        decorationWholeData = set;
        // Without a default decoration or a sprite for it, the previous picture stays.
        place.Sprite = set.GetDefaultDecoration()?.GetShipLocationSprite() ?? place.Sprite;
        UpdateItem(set, type);
        UpdateTokenCount();
        tokenTextPanel.On = Festival?.IsEventUnlocked() == true;
        if (Festival?.tokensCollectedIcon is { } token) image.Sprite = token;
        button_Replace.StopFlash();
        // During the guide the matching item wins and the method returns, so the equipped
        // decoration is not selected over it. If the guide's decoration is not in this set, the
        // ordinary selection below applies.
        foreach (var item in decorationItemUIs)
            if (Decorations.isInDecorationGuide && item.GetDecorationConfigId() == Decorations.guideDecorationData?.config.decorationConfigId)
            {
                LeadTo(item);
                return;
            }
        // If no item matches the equipped id, nothing is selected and the shelf is not scrolled.
        if (decorationItemUIs.Find(item => item.GetDecorationConfigId() == set.GetCurrentEquipedDecorationId()) is not { } up) return;
        up.UpdateSelectState();
        DecorationShelf.Reveal(content, up);
    }

    public void UpdateItem(DecorationWholeData set, DecorationSelectType type) => decorationItemUIs = DecorationShelf.Fill<DecorationInfoItemUI>(
        content, set, Decorations.decorationInfoItemUI, (item, decoration) => item.RefreshView(set, decoration, type));

    /// <summary>Puts the new decoration second in the row, beside the current one, and selects it. The player only has to put it up.</summary>
    void LeadTo(DecorationInfoItemUI item)
    {
        content.Rect.AnchoredPosition = content.Rect.AnchoredPosition with { X = 0 };
        item.Object.SiblingIndex = 1;
        // The item is selected while the guide flags are still set; they are cleared right after,
        // so the next RefreshView selects the equipped decoration again.
        item.OnSelectClick();
        (Decorations.isInDecorationGuide, Decorations.isSeleceGuideUI) = (false, false);
        UIController.Instance.inputBlocker?.ReOpenInput();
        UIController.Instance.zoo?.LayerBarTop(true);
        Decorations.PointAtReplace(button_Replace.Object);
    }

    public void UpdateTokenCount() => tokenText.Write($"{Festival?.tokensCollected.Value ?? 0}");

    /// <summary>
    /// The item is stored first because UpdateButtonState reads it from the field. ClearSelectState
    /// unmarks the whole row, this item included, so its own mark has to be set after this call.
    /// </summary>
    public void UpdateSelectState(DecorationInfoItemUI item)
    {
        selectDecorationUI = item;
        ClearSelectState();
        UpdateButtonState();
        title_habitat.Value = Texts.Get(item.decorationData.IsDefault() ? "originalDecoration" : "customizedDecoration");
    }

    public void ClearSelectState()
    {
        foreach (var item in decorationItemUIs) item.SetSelectState(false);
    }

    /// <summary>
    /// For a decoration that is not equipped exactly one button shows: Replace if it is owned, Get
    /// if it is an unowned festival prize, otherwise Exchange. For example, isUp false, isOwned
    /// false and isPrize true gives Get only. Without a festival isPrize is false, so an unowned
    /// decoration offers Exchange. If no live item is selected, the buttons stay as they were.
    /// </summary>
    public void UpdateButtonState()
    {
        if (selectDecorationUI.Live?.decorationData is not { } chosen) return;
        string id = chosen.config.decorationConfigId;
        bool isUp = id == decorationWholeData?.GetCurrentEquipedDecorationId(), isOwned = chosen.IsUnlock(), isPrize = Festival?.ContainReward(id) == true;
        button_Equiped.On = isUp;
        button_Replace.Object.On = !isUp && isOwned;
        button_Exchange.On = !isUp && !isOwned && !isPrize;
        Button_Get.On = !isOwned && isPrize;
    }
}
