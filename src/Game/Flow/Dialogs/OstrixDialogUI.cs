using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// A small window over everything else: a message, and one or two buttons. Its callback gets 0 for the first button and 1 for the second.
/// </summary>
public sealed class OstrixDialogUI : Component
{
    const float Width = 600, ButtonHeight = 100;

    static readonly PerGame<List<OstrixDialogUI>> dialogs = new(static () => []);

    Action<int>? callback;

    /// <summary>The number of the answer on the green button, which Enter presses too. Sometimes that is the second answer.</summary>
    int answerThatGoesOn;

    public Text titleTxt = null!, DescTxt = null!;
    public GameObject oneBtnObj = null!, twoBtnObj = null!;

    [Template("Ostrix/Prefabs/UI/Dialog/OstrixDialogUI")]
    static GameObject Build()
    {
        var screen = Kit.Dialog("OstrixDialogUI", "", Hue.Blue, Width, 420);
        var dialog = screen.Add<OstrixDialogUI>();
        var panel = screen.Find("Panel")!;
        var message = Kit.Text("Message", "", Theme.Body.At(27), wraps: true).Fill(54, 74, 54, 42 + ButtonHeight + 24);
        dialog.titleTxt = panel.Find("Title/Text")!.Get<Text>()!;
        dialog.DescTxt = message.Get<Text>()!;
        dialog.oneBtnObj = Kit.Row("One", 18, Centre).At(Bottom, 0, 42, 300, ButtonHeight).With(Yes(dialog));
        dialog.twoBtnObj = Kit.Row("Two", 18).At(Bottom, 0, 42, Width - 96, ButtonHeight).With(
            Kit.Button("No", Hue.Pale, "").OnlyOnceSeen().OnClick(dialog, static d => d.Answer(1 - d.answerThatGoesOn)), Yes(dialog));
        panel.With(message, dialog.oneBtnObj, dialog.twoBtnObj);
        return screen.And<UIBack>(b => b.hideUIEvent.Add(dialog, static d => d.OnCancelClick()));
    }

    static GameObject Yes(OstrixDialogUI dialog) =>
        Kit.Button("Yes", Hue.Green, "").Main().OnlyOnceSeen().OnClick(dialog, static d => d.Answer(d.answerThatGoesOn));

    public static void ShowDialog(string title, string message, GameObject? parent, Action<int>? callback, params string[] btns)
    {
        var dialog = GamePrefabsLoader.LoadUiPrefabs("Dialog/OstrixDialogUI", parent ?? UIController.Existing?.Foremost)?.Get<OstrixDialogUI>();
        dialog?.Show(title, message, callback, btns);
    }

    public static void ShowDialog(string title, string message, Action<int>? callback, params string[] btns) =>
        ShowDialog(title, message, null, callback, btns);

    public static void ShowDialog(string message) => ShowDialog("", message, null);

    /// <summary>Other windows that open by themselves wait until this is false.</summary>
    public static bool HasAnyDialog() => dialogs.Value.Exists(static d => d.Alive && d.Object.Shown);

    public void Show(string title, string message, Action<int>? callback, string[] btns)
    {
        if (btns.Length == 0) btns = [Texts.Get("ok")];
        titleTxt.Value = title == "" ? Texts.Get("antiIndulged_Tile") : title;
        if (message != "") DescTxt.Value = message;
        (oneBtnObj.On, twoBtnObj.On) = (btns.Length == 1, btns.Length > 1);
        answerThatGoesOn = btns.Length > 1 && btns[0] == Texts.Get("dialogNo") ? 1 : 0;
        Label(oneBtnObj, "Yes", btns[0]);
        if (btns.Length > 1)
        {
            Label(twoBtnObj, "Yes", btns[answerThatGoesOn]);
            Label(twoBtnObj, "No", btns[1 - answerThatGoesOn]);
        }
        this.callback = callback;
        dialogs.Value.Add(this);
        // During a run touches steer the rider. This window gets them instead, even if the run ends behind it.
        UIEvents.Ask(this, waits: true);
    }

    static void Label(GameObject row, string button, string words) => row.Find(button)!.Label.Value = words;

    public void OnConfirmClick() => Answer(0);
    public void OnCancelClick() => Answer(1);

    void Answer(int button)
    {
        var answered = callback;
        callback = null;
        dialogs.Value.Remove(this);
        UIEvents.Ask(this, waits: false);
        answered?.Invoke(button);
        if (StartScreenManager.Existing is not null) UIPopupManager.Instance.ContinuePopupExecute();
        Object.Leave();
    }

    /// <summary>It may be hidden together with the wardrobe. If it then still waited, no key would move the rider in any ride.</summary>
    public override void OnDisable() => UIEvents.Ask(this, waits: false);

    public override void OnEnable() => UIEvents.Ask(this, waits: dialogs.Value.Contains(this));
}
