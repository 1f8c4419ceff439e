/*
 * Gives the wardrobe's tabs a common type, icon and set of handlers; unless a tab overrides them,
 * showing and hiding only switch its object, and the two click handlers do nothing.
 */
namespace Trovano;

/// <summary>One tab of the wardrobe.</summary>
public abstract class CharacterEquipmentUIBase : Component
{
    public enum UIType { None, Lasso, Hat, Character }

    public UIType uiType;
    public Sprite? iconSprite;

    /// <summary>
    /// Follows the order in which UIType is declared, so Lasso comes before Hat.
    /// </summary>
    public int CompareTo(CharacterEquipmentUIBase other) => uiType.CompareTo(other.uiType);

    public virtual void Show() => Object.On = true;
    public virtual void Hide() => Object.On = false;
    public virtual void EquipOnclick() { }
    public virtual void GetTryTimesOnclick() { }

    protected static StageEye? Eye => UIController.Instance.hatSelectionCamera?.Get<StageEye>();
}
