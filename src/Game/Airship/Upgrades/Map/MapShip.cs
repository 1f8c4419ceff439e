namespace Trovano;

/// <summary>The player's airship on the map: it hovers over its level.</summary>
public sealed class MapShip : Component
{
    const float Above = 62, Hover = 6, HoverSeconds = 2.4f;

    public UIRect picture = null!;

    public override void OnUpdate() =>
        picture.AnchoredPosition = new(0, Above + MathF.Sin((float)(Time.Real / HoverSeconds) * MathF.Tau) * Hover);
}
