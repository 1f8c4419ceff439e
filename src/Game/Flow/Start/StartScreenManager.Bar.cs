namespace Trovano;

public sealed partial class StartScreenManager
{
    int loadingStepIdx, loadingStepCount;

    /// <summary>Covers the window while there is no zoo to see.</summary>
    public GameObject? splashBacking;

    /// <summary>Shown until the player touches the screen to start.</summary>
    public GameObject? title;

    public Bar? loadingStepBar;
    public Text? loadingStepText;

    /// <summary>The health notice for players in China.</summary>
    public GameObject? tipsInChina;

    void FindScreen()
    {
        UIController.Instance.GivePartsTo(this);
        if (loadingStepBar.Alive)
            tipsInChina ??= GamePrefabsLoader.LoadUiPrefabs("Disclaimer", loadingStepBar.Object.Parent);
    }

    public void SetLoadingStepCount(int count)
    {
        (loadingStepIdx, loadingStepCount) = (0, count);
        if (ShowSteps()) ShowLoadingStep();
    }

    public void TriggerLoadingStep()
    {
        loadingStepIdx++;
        ShowSteps();
    }

    /// <returns>Whether there are any steps to show.</returns>
    bool ShowSteps()
    {
        if (loadingStepCount < 1)
        {
            Log.Error("Loading step count cannot be 0 or negative");
            return false;
        }
        loadingStepText.Live?.Value = $"{loadingStepIdx}/{loadingStepCount}";
        loadingStepBar.Live?.Part = loadingStepIdx / (float)loadingStepCount;
        return true;
    }

    public void ShowLoadingStep() => SwitchLoadingStep(true);
    public void HideLoadingStep() => SwitchLoadingStep(false);

    public void HideTitle() => title.Live?.Leave();

    /// <summary>Moves the title up, to make room for the airship.</summary>
    public void LiftTitle() => Lift(title, 440);

    /// <summary>Moves the picture of the evening up, so that its riders aren't hidden behind buttons.</summary>
    public void LiftTheEvening() => Lift(splashBacking, 130);

    void Lift(GameObject? part, float height)
    {
        const float seconds = 0.5f;
        if (part.Live is { } lifted) Run(Auto.MoveToRect(lifted.Rect, new(0, height), seconds, Ease.SineOut, unscaled: true));
    }

    void SwitchLoadingStep(bool on)
    {
        if (!loadingStepBar.Alive) return;
        loadingStepBar.Object.Parent!.On = on;
        tipsInChina.Live?.On = on;
    }

    /// <summary>New players see the picture of the evening, because they have no zoo yet. All others see the title above their airship.</summary>
    void ShowBacking(bool isNew)
    {
        splashBacking.Live?.On = isNew;
        CameraController.Instance.logo3dAngled.Live?.On = !isNew;
    }
}
