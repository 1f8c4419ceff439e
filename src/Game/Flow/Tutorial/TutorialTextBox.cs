namespace Trovano;

/// <summary>The one box through which every guide of the game speaks, one sentence at a time.</summary>
public sealed partial class TutorialTextBox : Component
{
    public Image? portrait;
    public Text? textObject;
    public Graphic? barObject, portraitFrame;
    public GameObject? cruiseButton, mapButton, playButton, buildEnclosureButton, upgradeEnclosureButton, portraitBacking;

    /// <summary>What was shown last; hiding does not change it.</summary>
    public string currentKey = "";

    static InputBlocker? Mask => UIController.Instance.inputBlocker;

    /// <summary>Shows that sentence, if the box is there.</summary>
    public static void Show(string key, bool showBacking = false) => TutorialController.Instance.tutorialTextBox.Live?.ShowTextBox(key, showBacking);

    /// <summary>Unless something else is shown by now.</summary>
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

    /// <summary>Lifts something above other canvases.</summary>
    public void SetCanvasOrder(GameObject obj, int order, bool isAddRay)
    {
        obj.GetOrAdd<Canvas>().SortingOrder = order;
        obj.GetOrAdd<CanvasGroup>()?.BlocksRaycasts = isAddRay;
    }
}
