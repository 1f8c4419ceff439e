/*
 * Shows one decoration for the pens of a species and tries it on the selected pen when clicked.
 * The click then sets the action button of the animal panel, refreshes the price and posts a
 * notice that carries this card. Without a selected pen nothing is tried on or marked.
 */
namespace Trovano;

/// <summary>A card for a decoration of the selected pen.</summary>
public sealed class DecorationItemUI : DecorationItemBaseUI
{
    [Template("Ostrix/Prefabs/UI/Events/UI/DecorationItem")]
    static GameObject Build() => Card<DecorationItemUI>();

    static ZooEnclosureSection? Pen => ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure.Live;

    public void RefreshView(DecorationWholeData set, int level, DecorationData data)
    {
        Show(set, data, data.GetIconSprite(level, DecorationSelectType.right));
        if (data.specialEvent?.tokensCollectedIcon is { } token) tokenIcon.Sprite = token;
        if (data.exchange is { } offer) costNum = offer.cost;
        ShowPrice();
    }

    public override void OnSelectClick()
    {
        AudioGlobal.UIClick();
        if (Pen is { } pen) DecorationManager.Instance.TryOn(decorationData, pen);
        UpdateSelectState();
    }

    public void UpdateSelectState()
    {
        if (Pen is not { } pen) return;
        // This compares the saved id, not the decoration being tried on. A card that is only tried
        // on therefore gets Replace if it is unlocked and Exchange if it is not.
        bool isUp = decorationWholeData.GetCurrentEnclosureEquipedDecorationId(pen.genus) == GetDecorationConfigId();
        UIController.Instance.zooAnimalInfoPanel.Live?.SwitchActionButton(
            isUp ? ActionButtonType.Equiped : decorationData.IsUnlock() ? ActionButtonType.Replace : ActionButtonType.Exchange);
        ShowPrice();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_DECORATION_SELECT_STATE, new OstrixAny<DecorationItemUI>(this));
        // The card marks itself after the notice has been posted.
        SetSelectState(true);
    }
}
