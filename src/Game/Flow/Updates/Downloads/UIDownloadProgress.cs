/*
 * Shows how far a download has come and records the wish to cancel it. Display resets the window
 * and starts a short wait, after which the dialog appears unless the player has cancelled.
 * OnCancel only sets a flag, which UIController.IsDownloadCanceled reads; stopping the download is
 * up to the code that asks.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows the progress of a download, and can cancel it. Not shown for very short downloads.</summary>
public sealed class UIDownloadProgress : Component
{
    const float ShownAfter = 0.1f;

    GameObject visualRoot = null!, cancelButton = null!;
    Bar progressSlider = null!;
    Text downloadSizeText = null!;

    public bool isCanceled { get; private set; }
    public bool IsSeen => visualRoot.On;
    public float Progress => progressSlider.Part;
    public string Description => downloadSizeText.Value;

    [Template("Ostrix/Prefabs/UI/Download/Progress")]
    static GameObject Build()
    {
        var root = Kit.Box("DownloadProgress").Fill();
        var progress = root.Add<UIDownloadProgress>();
        progress.visualRoot = Kit.Dialog("Visual", "", Hue.Blue, 600, 470).Term("downloadTitle").Hidden();
        var bar = Kit.Bar("Bar", 0, Hue.Green, " ").Wide(Top, -190, 56, 60, 60);
        progress.progressSlider = bar.GetInChildren<Bar>(hidden: true)!;
        progress.visualRoot.Find("Panel")!.With(
            Kit.Text("Size", "", Theme.Head.At(34)).Wide(Top, -110, 50, 50, 50).Is(out progress.downloadSizeText),
            bar,
            progress.cancelButton = Kit.Button("Cancel", Hue.Pale, "", "close").Term("downloadCancel").Wide(Bottom, 56, 96, 120, 120)
                .OnClick(progress, static p => p.OnCancel()));
        // The component sits on the root, not on the hidden dialog, so the steps that reveal the
        // dialog run on an object that is itself not hidden.
        return root.And<UIBack>(b => b.hideUIEvent.Add(progress, static p => p.OnCancel())).With(progress.visualRoot);
    }

    public void Display(string desc)
    {
        // The window is kept between downloads, so the last cancel must be cleared here.
        isCanceled = false;
        SetDesc(desc);
        SetProgress(0);
        Run(ShowIfItLasts());
    }

    Steps ShowIfItLasts()
    {
        yield return RealSeconds(ShownAfter);
        if (isCanceled) yield break;
        // The button needs switching on as well, because an earlier OnCancel may have switched it
        // off.
        visualRoot.On = cancelButton.On = true;
    }

    /// <summary>
    /// Values outside 0 to 1 are cut off: 1.2 fills the bar, and -0.1 leaves it empty.
    /// </summary>
    public void SetProgress(float progress) => progressSlider.Part = Math.Clamp(progress, 0, 1);
    public void SetDesc(string desc) => downloadSizeText.Value = desc;

    public void OnCancel()
    {
        isCanceled = true;
        // The dialog itself stays until HideDownloadProgress closes it.
        cancelButton.On = false;
    }
}
