namespace Trovano;

/// <summary>The metres at the top make way while the name of a new zone passes behind them, and for the offer after a fall, which tells them too.</summary>
sealed class ClearsTheSign : Component
{
    const float BoardHeight = 16, Lowest = 0.88f, Highest = 1.04f, SecondsToFade = 0.15f;

    /// <summary>
    /// Metres ahead of the rider. From the back of a giraffe signs that are farther away are as high in the picture, but small. Nearer ones have
    /// faded.
    /// </summary>
    const float Farthest = 85, Nearest = ZoneTransition.LettersGoneAt;

    float hidden;

    public override void OnUpdate()
    {
        float change = Time.RealStep / SecondsToFade;
        hidden = Math.Clamp(hidden + (UIController.Instance.reviveOfferBar is { On: true } || IsSignBehind() ? change : -change), 0, 1);
        Get<CanvasGroup>()!.Alpha = 1 - hidden;
    }

    static bool IsSignBehind()
    {
        if (Camera.Main is not { } eye || LevelSpawner.Existing is not { } track) return false;
        foreach (float z in track.transitionLocations)
            if (z - Player.Instance.Position.Z is > Nearest and < Farthest && eye.ToViewport(new(0, BoardHeight, z)).Y is > Lowest and < Highest) return true;
        return false;
    }
}
