/*
 * Asks a yes or no question and holds the answer for its caller. Display sets the decision to
 * undecided, and the buttons only change that value. Nothing here starts a download or closes the
 * window, so the caller has to watch the decision and then call HideDownloadPrompt.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Asks before something is downloaded, and says how large it is.</summary>
public sealed class UIDownloadPrompt : Component
{
    /// <summary>
    /// Undecided comes first and so is the default, which means that a prompt not yet displayed has
    /// no answer.
    /// </summary>
    public enum DecisionState { undecided, yes, no }

    Text downloadSizeText = null!;

    public DecisionState decision { get; private set; }

    [Template("Ostrix/Prefabs/UI/Download/Prompt")]
    static GameObject Build()
    {
        var root = Kit.Dialog("DownloadPrompt", "", Hue.Blue, 600, 740).Term("downloadTitle");
        var prompt = root.Add<UIDownloadPrompt>();
        // Going back counts as no, so leaving the window this way also gives the caller an answer.
        root.Add<UIBack>(b => b.hideUIEvent.Add(prompt, static p => p.OnCancel()));
        root.Find("Panel")!.With(
            Kit.Icon("Map", "map", 150).At(Top, 0, -80, 150, 150),
            Kit.Text("Question", "", Theme.Body.At(29), wraps: true).Term("downloadQuestion").Wide(Top, -244, 110, 50, 50),
            Kit.Text("Size", "", Theme.Head.At(32)).Wide(Top, -360, 44, 50, 50).Is(out prompt.downloadSizeText),
            Kit.Button("Yes", Hue.Green, "", "check").Term("downloadYes").Main().Wide(Bottom, 144, 108, 70, 70).OnClick(prompt, static p => p.OnContinue()),
            Kit.Button("No", Hue.Pale, "").Term("downloadNo").Wide(Bottom, 44, 84, 130, 130).OnClick(prompt, static p => p.OnCancel()));
        return root;
    }

    /// <summary>
    /// Without the reset, a yes to the previous question would at once answer this one.
    /// </summary>
    public void Display(string desc) => (decision, downloadSizeText.Value) = (DecisionState.undecided, desc);
    public void OnContinue() => decision = DecisionState.yes;
    public void OnCancel() => decision = DecisionState.no;
}
