namespace Trovano;

/// <summary>The ring around the feet of the selected animal.</summary>
[Order(60)]
public sealed class SelectionRing : Component
{
    public GameObject? target;

    public void Follow(GameObject animal)
    {
        target = animal;
        Object.On = true;
        OnAfterUpdate();
    }

    public override void OnAfterUpdate()
    {
        if (target.Alive) (Position, Object.LocalScale) = (target.Position, target.LocalScale);
        else Object.On = false;
    }
}
