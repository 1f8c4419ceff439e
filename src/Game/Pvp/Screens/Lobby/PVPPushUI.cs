namespace Trovano;

/// <summary>Tells outside the races how long the season still runs, and players who have not raced yet how to get in.</summary>
public sealed class PVPPushUI : Component
{
    public GameObject unlockText = null!;
    public Text timeText = null!;

    public override void OnEnable()
    {
        unlockText.On = !PVPManager.Instance.data.IsTutorialComplete;
        Run(CountDown());
    }

    Steps CountDown()
    {
        const int inHaste = 1, usual = 30;
        int left = PVPManager.Instance.SecondsLeftInSeason, step = left <= SecondsIn.Day ? inHaste : usual;
        do
        {
            timeText.Value = OstrixGameUtils.GetDHM(left, 3);
            left -= step;
            yield return RealSeconds(step);
        }
        while (left >= 1);
    }
}
