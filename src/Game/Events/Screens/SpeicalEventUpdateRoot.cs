namespace Trovano;

/// <summary>How long the event lasts that is being played, else the first.</summary>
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
