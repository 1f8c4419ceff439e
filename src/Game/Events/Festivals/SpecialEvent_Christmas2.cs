namespace Trovano;

/// <summary>The Christmas festival.</summary>
public sealed class SpecialEvent_Christmas2 : SpecialEventFestival
{
    public int minimumPresentsCollectedForAd = 10;
    public string captureIconColor = "white", captureFillColor = "red";
    public float maximumSleighDistance = 600, sleighChanceMultiplierIncrease = 0.1f;
    public Sprite? chinaTokenIcon, doublePresentsIcon;
}
