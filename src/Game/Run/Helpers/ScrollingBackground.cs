namespace Trovano;

/// <summary>The ground below the camera rig: it moves along with the rig, but stays at height 0.</summary>
[Order(75)]
public sealed class ScrollingBackground : Component
{
    public override void OnAfterUpdate() => Helper2D.SetPosY(Object, 0);
}
