namespace Trovano;

/// <summary>One tab of the wardrobe.</summary>
public abstract class CharacterEquipmentUIBase : Component
{
    public enum UIType { None, Lasso, Hat, Character }

    public UIType uiType;
    public Sprite? iconSprite;

    /// <summary>There is something in it.</summary>
    public virtual bool IsOpen => true;

    public int CompareTo(CharacterEquipmentUIBase other) => uiType.CompareTo(other.uiType);

    public virtual void Show() => Object.On = true;
    public virtual void Hide() => Object.On = false;
    public virtual void EquipOnclick() { }
    public virtual void GetTryTimesOnclick() { }

    /// <summary>Of two moves asked for in one frame the rider would make the later one in his own order.</summary>
    protected static void Move(string trigger)
    {
        foreach (string other in (ReadOnlySpan<string>)["isIdle", "isRewardStanding", "isTwirling"]) Player.Instance.ResetAnimTrigger(other);
        Player.Instance.SetAnimTrigger(trigger);
    }

    /// <summary>Something new was put on for good.</summary>
    protected static void Celebrate()
    {
        AudioGlobal.UIChooseHat();
        Eye?.Object.Find("Scenery/Confetti")?.Get<Particles>()?.Restart();
    }

    /// <summary>From the rider's feet.</summary>
    protected static void LookAtTheRider(Vector3 from) => Eye?.Look(from, besideDrawer: CharacterEquipmentSettingUI.DrawerHeight);

    static StageEye? Eye => UIController.Instance.hatSelectionCamera?.Get<StageEye>();
}
