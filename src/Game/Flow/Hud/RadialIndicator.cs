namespace Trovano;

/// <summary>The ring that fills while an animal is ridden.</summary>
public sealed class RadialIndicator : Component
{
    public void SetTime(float fillAmount) { }
    public void SetJumpDistance(float distance) { }
    public void SetRideLength(float timeRemaining) { }
    public void ShowFinalLength(float distance, bool success) { }
    public void SetIconSprite(Sprite? sprite, string? colourName) { }
    public void SetFillColor(string? colourName) { }
}
