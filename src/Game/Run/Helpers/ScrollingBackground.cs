namespace Trovano;

/// <summary>The ground below the camera rig: it goes along, but never up.</summary>
[Order(75)]
public sealed class ScrollingBackground : Component
{
    public override void OnAfterUpdate() => Helper2D.SetPosY(Object, 0);
}
