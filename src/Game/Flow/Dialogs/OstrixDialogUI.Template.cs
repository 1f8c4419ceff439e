/*
 * Builds the window of OstrixDialogUI, with a title, a message and two rows of buttons at the same
 * height. Each row has its own Yes button, so switching one row on and the other off is enough.
 * Yes leads to OnConfirmClick, No and the back key to OnCancelClick.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class OstrixDialogUI
{
    const float Width = 600, ButtonHeight = 100;

    [Template("Ostrix/Prefabs/UI/Dialog/OstrixDialogUI")]
    static GameObject Build()
    {
        var screen = Kit.Dialog("OstrixDialogUI", "", Hue.Blue, Width, 420);
        var dialog = screen.Add<OstrixDialogUI>();
        var panel = screen.Find("Panel")!;
        // The last inset, 42 + 100 + 24 = 166, keeps the words 24 above the buttons.
        var message = Kit.Text("Message", "", Theme.Body.At(27), wraps: true).Fill(54, 74, 54, 42 + ButtonHeight + 24);
        dialog.titleTxt = panel.Find("Title/Text")!.Get<Text>()!;
        dialog.DescTxt = message.Get<Text>()!;
        dialog.oneBtnObj = Kit.Row("One", 18, Centre).At(Bottom, 0, 42, 300, ButtonHeight).With(Yes(dialog));
        dialog.twoBtnObj = Kit.Row("Two", 18).At(Bottom, 0, 42, Width - 96, ButtonHeight).With(
            Kit.Button("No", Hue.Pale, "").OnClick(dialog, static d => d.OnCancelClick()), Yes(dialog));
        panel.With(message, dialog.oneBtnObj, dialog.twoBtnObj);
        return screen.And<UIBack>(b => b.hideUIEvent.Add(dialog, static d => d.OnCancelClick()));
    }

    static GameObject Yes(OstrixDialogUI dialog) => Kit.Button("Yes", Hue.Green, "").Main().OnClick(dialog, static d => d.OnConfirmClick());
}
