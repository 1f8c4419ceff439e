namespace Trovano;

/// <summary>Shows how long an event still lasts: the one whose map is being played, or else the first.</summary>
public sealed class SpeicalEventUpdateRoot : Component
{
    public Text? timeText;

    public override void OnEnable()
    {
        StopRoutines();
        Run(CountDown());
    }

    Steps CountDown()
    {
        if (!timeText.Alive) yield break;
        if (SpecialEventManager.Instance.GetActiveEvent("", true) is not { } special)
        {
            Object.On = false;
            yield break;
        }
        for (int left = special.remindSeconds; ; left--)
        {
            timeText.Value = OstrixGameUtils.GetDHM(Math.Max(left, 0), 2);
            yield return Seconds(1);
        }
    }
}
