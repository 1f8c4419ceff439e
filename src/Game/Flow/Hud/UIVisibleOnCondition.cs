namespace Trovano;

/// <summary>Its object is seen only when all conditions on it agree.</summary>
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
