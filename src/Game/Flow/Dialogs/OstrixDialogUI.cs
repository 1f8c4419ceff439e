namespace Trovano;

/// <summary>A small window over everything: a message, and one or two buttons that answer 0 and 1.</summary>
public sealed partial class OstrixDialogUI : Component
{
    static readonly PerGame<List<OstrixDialogUI>> dialogs = new(static () => []);

    Action<int>? callback;

    public Text titleTxt = null!, DescTxt = null!;
    public GameObject oneBtnObj = null!, twoBtnObj = null!;

    public static void ShowDialog(string title, string message, GameObject? parent, Action<int>? callback, params string[] btns)
    {
        var dialog = GamePrefabsLoader.LoadUiPrefabs("Dialog/OstrixDialogUI", parent ?? UIController.Existing?.Foremost)?.Get<OstrixDialogUI>();
        dialog?.Show(title, message, callback, btns);
    }

    public static void ShowDialog(string title, string message, Action<int>? callback, params string[] btns) =>
        ShowDialog(title, message, null, callback, btns);

    public static void ShowDialog(string message) => ShowDialog("", message, null);

    /// <summary>Whoever wants to open something of its own waits until the player has answered.</summary>
    public static bool HasAnyDialog() => dialogs.Value.Exists(static d => d.Alive && d.Object.Shown);

    public void Show(string title, string message, Action<int>? callback, string[] btns)
    {
        if (btns.Length == 0) btns = [Texts.Get("ok")];
        titleTxt.Value = title == "" ? Texts.Get("antiIndulged_Tile") : title;
        if (message != "") DescTxt.Value = message;
        (oneBtnObj.On, twoBtnObj.On) = (btns.Length == 1, btns.Length > 1);
        Label(oneBtnObj, "Yes", btns[0]);
        Label(twoBtnObj, "Yes", btns[0]);
        if (btns.Length > 1) Label(twoBtnObj, "No", btns[1]);
        this.callback = callback;
        dialogs.Value.Add(this);
        // During a run touches belong to the rider, but this has to be answered, even if the run ends behind it.
        UIEvents.Ask(this, waits: true);
    }

    static void Label(GameObject row, string button, string words) => row.Find(button + "/Face/Label")!.Get<Text>()!.Value = words;

    public void OnConfirmClick() => Answer(0);
    public void OnCancelClick() => Answer(1);

    void Answer(int button)
    {
        var answered = callback;
        callback = null;
        dialogs.Value.Remove(this);
        UIEvents.Ask(this, waits: false);
        answered?.Invoke(button);
        if (SceneSearch.First<StartScreenManager>() is not null) UIPopupManager.Instance.ContinuePopupExecute();
        Object.Leave();
    }

    public override void OnDestroy() => UIEvents.Ask(this, waits: false);
}
