/*
 * Builds and fills the window that the home button of the weekly bonus opens. Build lays out the
 * parts and keeps the icon and the text in fields; OnStart then fills these from the manager's row
 * and record. The clock and OnUpdate go on reading the record while the window is open.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window that tells what the weekend's bonus does, and until when.</summary>
sealed class WeeklyEventMenuUI : WindowScreen
{
    Image buffIcon = null!;
    Text buffDesc = null!;

    static WeeklyEventManager Week => WeeklyEventManager.Instance;

    [Template("Ostrix/Prefabs/UI/Weekly/WeeklyMainUI")]
    static GameObject Build() => Panel<WeeklyEventMenuUI>("weekTitle", Hue.Gold, 620, 720, static ui =>
    [
        Kit.Showcase(Hue.Orange, 300, Kit.Icon("Icon", "", 210).At(Centre).And<Entrance>().Is(out ui.buffIcon)),
        Kit.Text("Effect", "", Theme.Head.At(34), wraps: true).BestFit().Wide(Top, -386, 110, 40, 40).Is(out ui.buffDesc),
        Marks.Clock(static () => Week.onlineEventData.GetRemindSeconds()).At(Top, 0, -508, 170, 44),
        Kit.Button("Done", Hue.Green, "", style: Theme.Big.At(38)).Main().Term("ok").At(Bottom, 0, 36, 256, 104).OnClick(ui, static u => u.Close()),
    ]);

    public override void OnStart()
    {
        // Without a row the icon and the text stay empty, as Build made them.
        if (Week.itemData is not { } row) return;
        buffIcon.Sprite = row.icon;
        buffDesc.Value = Texts.Format(row.text, Week.onlineEventData.Percentage);
    }

    public override void OnUpdate()
    {
        // Closes the window by itself when the bonus ends while the player is still reading.
        if (!Week.onlineEventData.IsEnable()) Close();
    }
}
