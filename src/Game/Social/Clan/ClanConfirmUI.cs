using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// Asks before something that can't be undone. The main button, which the enter key presses, means no. The window stays open until the server has
/// agreed.
/// </summary>
public sealed class ClanConfirmUI : WindowScreen
{
    Text message = null!;
    Action? onConfirm;

    [Template("Ostrix/Prefabs/UI/Clan/ClanConfirmUI")]
    static GameObject Build() => Panel<ClanConfirmUI>("clan_leave", Hue.Red, 600, 430, static ui =>
    [
        Kit.Text("Message", "", Theme.Body.At(27), wraps: true).BestFit().Fill(48, 70, 48, 166).Is(out ui.message),
        Kit.Row("Buttons", 18).Wide(Bottom, 42, 100, 48, 48).With(
            Kit.Button("No", Hue.Green, "").Term("dialogNo").Main().OnClick(ui, static ui => ui.Close()),
            Kit.Button("Yes", Hue.Pale, "").Term("dialogYes").OnClick(ui, static ui => ui.onConfirm?.Invoke())),
    ]);

    public void Show(string titleStr, string msgStr, Action onConfirm)
    {
        (Title, message.Value, this.onConfirm) = (titleStr, msgStr, onConfirm);
        Object.SiblingIndex = Object.Parent!.ChildCount - 1;
    }
}
