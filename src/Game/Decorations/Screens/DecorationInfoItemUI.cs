/*
 * Shows one decoration of a ship place as a card, priced by its exchange offer or at 0 without
 * one. RefreshView has to fill the card before a click, because the click hands the stored
 * decoration and type to the manager to be tried on. The click then refreshes the price, informs
 * the list and marks the card.
 */
namespace Trovano;

/// <summary>A card for a decoration of the chosen place on the ship.</summary>
public sealed class DecorationInfoItemUI : DecorationItemBaseUI
{
    const float PopFrom = 0.9f, PopSeconds = 0.2f;

    public DecorationSelectType decorationSelectType;

    [Template("Ostrix/Prefabs/UI/Events/UI/DecorationShipInfoItem")]
    static GameObject Build() => Card<DecorationInfoItemUI>();

    static DecorationShipInfoUI? List => DecorationManager.Instance.decorationShipInfoUI;

    public void RefreshView(DecorationWholeData set, DecorationData data, DecorationSelectType type)
    {
        (decorationSelectType, costNum) = (type, data.exchange?.cost ?? 0);
        Show(set, data, data.GetIconSprite(0, type));
        if (SpecialEventManager.Instance.Festival?.tokensCollectedIcon is { } token) tokenIcon.Sprite = token;
        ShowPrice();
    }

    public override void OnSelectClick()
    {
        AudioGlobal.UIClick();
        DecorationManager.Instance.TryOn(decorationData, decorationSelectType);
        UpdateSelectState();
    }

    public void UpdateSelectState()
    {
        ShowPrice();
        List?.UpdateSelectState(this);
        SetSelectState(true);
    }

    public override void SetSelectState(bool on)
    {
        // Only a change from unselected to selected pops. This test reads selected.On, so the base
        // call that sets it must come last.
        if (on && !selected.On)
        {
            Object.LocalScale = new(PopFrom, PopFrom, 1);
            if (Object.Shown) Run(Auto.ScaleTo(Object, Vector3.One, PopSeconds, EaseType.BackOut));
            else Object.LocalScale = Vector3.One;
        }
        base.SetSelectState(on);
    }
}
