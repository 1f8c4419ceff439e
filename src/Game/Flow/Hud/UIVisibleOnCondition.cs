namespace Trovano;

/// <summary>Shows its object only if all conditions on it are true.</summary>
public class UIVisibleOnCondition : Component
{
    public virtual bool ShouldBeVisible() => true;

    public override void OnCreate()
    {
        UIController.Instance.RegisterUIVisibleConditionComponent(this);
        RunCondition();
    }

    public void RunCondition() => Object.On = Object.All<UIVisibleOnCondition>(hidden: true).TrueForAll(c => c.Object != Object || c.ShouldBeVisible());
}
