namespace Trovano;

public sealed partial class StartScreenManager
{
    int loadingStepIdx, loadingStepCount;

    /// <summary>Covers the window while there is no zoo to look at. The screen to touch lies beside it.</summary>
    public GameObject? splashBacking;

    /// <summary>Stays until the player touches the screen to start.</summary>
    public GameObject? title;

    public Bar? loadingStepBar;
    public Text? loadingStepText;

    /// <summary>Players in China are told something while they wait.</summary>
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

    /// <returns>Whether there are any.</returns>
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

    /// <summary>The title makes room for the ship.</summary>
    public void LiftTitle() => Lift(title, 440);

    /// <summary>Where buttons stand over the evening, those who ride through it do so above them.</summary>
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

    /// <summary>Who has no zoo yet looks at the backing, others at the logo above their ship.</summary>
    void ShowBacking(bool isNew)
    {
        splashBacking.Live?.On = isNew;
        CameraController.Instance.logo3dAngled.Live?.On = !isNew;
    }
}
