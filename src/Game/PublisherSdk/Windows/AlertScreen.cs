using Publisher;

namespace Trovano;

/// <summary>
/// Questions with a few buttons: those of the game, whether the player really wants to leave, and whether he is really as young as he has said.
/// </summary>
static class AlertScreen
{
    const float ButtonHeight = 96, Gap = 16;

    static readonly Hue[] hues = [Hue.Green, Hue.Pale, Hue.Blue];

    public static GameObject Build(AlertWindow window) =>
        Build(window.Title, window.Message, [.. window.Buttons.Select((label, i) => (label, (Action)(() => window.Press(i))))]);

    public static GameObject Build(ExitWindow window) =>
        Build(Texts.Get("exitTitle"), Texts.Get("exitText"), [(Texts.Get("exitStay"), window.Stay), (Texts.Get("exitLeave"), window.Leave)]);

    /// <summary>The first button leads back to the choice of the age, so that a player who presses on without reading can correct it.</summary>
    public static GameObject Build(YoungWindow window) =>
        Build(Texts.Format("ageYears", window.Years), Texts.Get("ageYoung"),
            [(Texts.Get("ageCorrect"), window.Correct), (Texts.Get("ageAgree"), window.Agree)]);

    static GameObject Build(string title, string message, (string Label, Action Press)[] buttons)
    {
        float foot = 48 + buttons.Length * (ButtonHeight + Gap);
        var dialog = Kit.Dialog("Alert", title, Hue.Blue, 600, 250 + foot,
            Kit.Text("Message", message, Theme.Body.At(28), wraps: true).Fill(50, 80, 50, foot));
        var panel = dialog.Find("Panel")!;
        for (int i = 0; i < buttons.Length; i++)
        {
            var (label, press) = buttons[i];
            var button = Kit.Button($"Button{i}", hues[i], label)
                .OnClick(press).Wide(Anchor.Bottom, foot - (i + 1) * (ButtonHeight + Gap), ButtonHeight, 70, 70);
            panel.Add(i == 0 ? button.Main() : button);
        }
        return dialog;
    }
}
