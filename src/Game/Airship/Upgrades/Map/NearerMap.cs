namespace Trovano;

/// <summary>In a wide window the card stands beside the island, which fills the height of the picture then.</summary>
sealed class NearerMap : Component
{
    const float Larger = 0.22f, Lower = 76;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        Object.LocalScale = new(1 + Larger * ZooView.Side);
        Object.Rect.AnchoredPosition = Object.Rect.AnchoredPosition with { Y = -Lower * ZooView.Side };
    }
}
