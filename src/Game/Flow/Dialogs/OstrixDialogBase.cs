/*
 * Shows a message with a single button and runs a callback once that button is pressed.
 * ShowMessageDialog loads the window that Build lays out, then ShowDialog fills in the words and
 * keeps the callback. OnDoneClick closes the window and calls back, while the back key reaches
 * Back through UIBack and only closes it.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A message with one button.</summary>
public class OstrixDialogBase : Component
{
    Action? resultCallback;

    public Text msgTxt = null!, btnTxt = null!;

    [Template("Ostrix/Prefabs/UI/Dialog/OstrixDialogBaseUI")]
    static GameObject Build()
    {
        var screen = Kit.Screen("OstrixDialogBaseUI");
        var message = Kit.Text("Message", "", Theme.Body.At(27), wraps: true).Fill(48, 40, 48, 160);
        var done = Kit.Button("Done", Hue.Green, "");
        var dialog = screen.Add<OstrixDialogBase>(d => (d.msgTxt, d.btnTxt) = (message.Get<Text>()!, done.GetInChildren<Text>(hidden: true)!));
        screen.Add<UIBack>(b => b.hideUIEvent.Add(dialog, static d => d.Back()));
        return screen.With(Kit.Panel("Panel").At(Centre, 0, 0, 560, 360).And<Entrance>().With(
            message, done.At(Bottom, 0, 42, 300, 96).OnClick(dialog, static d => d.OnDoneClick())));
    }

    /// <summary>
    /// If the prefab or its component is not found, the chain stops: nothing is shown and the
    /// callback is not called.
    /// </summary>
    public static void ShowMessageDialog(string message, string confirm, Action? callback) =>
        GamePrefabsLoader.LoadUiPrefabs("Dialog/OstrixDialogBaseUI")?.Get<OstrixDialogBase>()?.ShowDialog(message, confirm, callback);

    public virtual void ShowDialog(string message, string confirm, Action? callback)
    {
        msgTxt.Value = message;
        btnTxt.Value = confirm == "" ? Texts.Get("Done") : confirm;
        resultCallback = callback;
    }

    public void OnDoneClick()
    {
        // The window is told to leave first, so this has happened even if the callback throws.
        Object.Leave();
        resultCallback?.Invoke();
    }

    /// <summary>Called by the back key. It closes the window without calling the callback.</summary>
    public void Back() => RemoveUI();
    public void RemoveUI() => Object.Leave();
}
