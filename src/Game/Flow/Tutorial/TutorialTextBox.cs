namespace Trovano;

/// <summary>The box in which all guides of the game speak, one sentence at a time.</summary>
public sealed partial class TutorialTextBox : Component
{
    public Image? portrait;
    public Text? textObject;
    public Graphic? barObject, portraitFrame;
    public GameObject? cruiseButton, mapButton, playButton, buildEnclosureButton, upgradeEnclosureButton, portraitBacking;

    /// <summary>The sentence that was shown last. It stays when the box is hidden.</summary>
    public string currentKey = "";

    public static bool IsSaying(string key) => TutorialController.Instance.tutorialTextBox.Live is { Object.Shown: true } box && box.currentKey == key;

    static InputBlocker? Mask => UIController.Instance.inputBlocker;

    /// <summary>Shows this sentence, if the box exists.</summary>
    public static void Show(string key, bool showBacking = false) => TutorialController.Instance.tutorialTextBox.Live?.ShowTextBox(key, showBacking);

    /// <summary>Hides the box, unless it shows another sentence by now.</summary>
    public static void Hide(string key, string? next = null) => TutorialController.Instance.tutorialTextBox.Live?.HideTextBox(key, next);

    public void ShowTextBox(string key, bool showBacking)
    {
        key = StillToDo(key);
        if (key == "")
        {
            HideTextBox("all");
            return;
        }
        portraitBacking.Live?.On = showBacking;
        currentKey = key;
        Object.On = true;
        Object.SiblingIndex = int.MaxValue;
        textObject.Live?.Value = Texts.Get("tutText" + key);
        Guide(key);
    }

    public void HideTextBox(string key, string? nextTextBoxToOpen = null)
    {
        if (key != currentKey && key != "all") return;
        Object.On = false;
        Mask?.ReOpenInput();
        if (nextTextBoxToOpen is not null) ShowTextBox(nextTextBoxToOpen, showBacking: false);
    }

    public bool IsNpsUpgrade() => currentKey.Contains("MapUpgrade", StringComparison.Ordinal);

    public void SwitchCharacter(int charNum)
    {
        var speaker = GM.Instance.characterDefs[charNum];
        portrait.Live?.Sprite = speaker.portrait;
        portraitFrame.Live?.Colour = speaker.portraitFrameColour;
        barObject.Live?.Colour = speaker.barColour;
    }

    public Steps WaitAndFade(float waitTime, string key, string? nextTextBoxToOpen)
    {
        yield return Seconds(waitTime);
        HideTextBox(key, nextTextBoxToOpen);
    }

    /// <summary>Draws an object above other canvases.</summary>
    public void SetCanvasOrder(GameObject obj, int order, bool isAddRay)
    {
        obj.GetOrAdd<Canvas>().SortingOrder = order;
        obj.GetOrAdd<CanvasGroup>()?.BlocksRaycasts = isAddRay;
    }
}
