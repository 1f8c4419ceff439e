namespace Trovano;

/// <summary>One tab of the wardrobe.</summary>
public abstract class CharacterEquipmentUIBase : Component
{
    public enum UIType { None, Lasso, Hat, Character }

    public UIType uiType;
    public Sprite? iconSprite;

    /// <summary>True if the tab has anything to offer.</summary>
    public virtual bool IsOpen => true;

    public int CompareTo(CharacterEquipmentUIBase other) => uiType.CompareTo(other.uiType);

    public virtual void Show() => Object.On = true;
    public virtual void Hide() => Object.On = false;
    public virtual void EquipOnclick() { }
    public virtual void GetTryTimesOnclick() { }

    /// <summary>Starts one of the rider's moves. It first takes back the others, because he would choose between two moves in his own order.</summary>
    protected static void Move(string trigger)
    {
        foreach (string other in (ReadOnlySpan<string>)["isIdle", "isRewardStanding", "isTwirling"]) Player.Instance.ResetAnimTrigger(other);
        Player.Instance.SetAnimTrigger(trigger);
    }

    /// <summary>Celebrates that the player has put on something new and keeps it.</summary>
    protected static void Celebrate()
    {
        AudioGlobal.UIChooseHat();
        Eye?.Object.Find("Scenery/Confetti")?.Get<Particles>()?.Restart();
    }

    /// <summary>Moves the camera. The place is measured from the rider's feet.</summary>
    protected static void LookAtTheRider(Vector3 from) => Eye?.Look(from, besideDrawer: CharacterEquipmentSettingUI.DrawerHeight);

    static StageEye? Eye => UIController.Instance.hatSelectionCamera?.Get<StageEye>();
}
