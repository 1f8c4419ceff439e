/*
 * Shows one effect as a row with an icon and a text that is rewritten each second while time
 * remains. Init stores the data, and the countdown starts there if the row is already shown,
 * otherwise in OnEnable.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>One effect in the list: what it does, and how long it still lasts. An effect without an end shows no time.</summary>
public sealed class BuffItemUI : Component
{
    internal const float Height = 58;

    public Image? infoIcon;
    public Text? infoText;

    long endTime;
    string description = "";

    [Template("Ostrix/Prefabs/UI/Buff/BuffItemUI")]
    static GameObject Build()
    {
        var row = Kit.Panel("BuffItemUI", Look.Glass, radius: 18).AsRow(Height);
        var item = row.Add<BuffItemUI>();
        return row.With(
            Kit.Icon("Icon", "star", 48).At(Left, 8).Is(out item.infoIcon),
            Kit.Text("Text", "", Theme.Number.At(23), Left, wraps: true).BestFit().Fill(62, 3, 8, 3).Is(out item.infoText));
    }

    public void Init(Sprite? icon, string desc, long endtime)
    {
        (infoIcon!.Sprite, infoText!.Value, description, endTime) = (icon, desc, desc, endtime);
        if (Object.Shown) CountDown();
    }

    public override void OnEnable() => CountDown();

    /// <summary>
    /// The old routine is stopped first, so that two never write to the same text. With an end
    /// below 1 none starts and the plain description stays.
    /// </summary>
    void CountDown()
    {
        StopRoutines();
        if (endTime >= 1) Run(Count());
    }

    /// <summary>
    /// A remainder of 0 is still shown; only below 0 does the loop end and the row switch itself
    /// off.
    /// </summary>
    Steps Count()
    {
        for (int left; (left = EventTimer.SecondsUntilLocal(endTime)) >= 0;)
        {
            infoText!.Value = $"{description} ({OstrixGameUtils.GetDHM(left, 2)})";
            yield return Waits.RealSeconds(1);
        }
        Object.On = false;
    }
}
