namespace Trovano;

/// <summary>The screens of guided progress. They cover the zoo while they are open.</summary>
public sealed partial class UIController
{
    npsUIProgression? npsUIProgressionInstance;
    npsUIAreaSelection? npsUIAreaSelectionInstance;

    public npsUIProgression? NpsUIProgressionInstance => npsUIProgressionInstance.Live;

    public void npsShowProgression()
    {
        if (npsUIProgressionInstance.Alive) return;
        npsUIProgressionInstance = Overlay<npsUIProgression>();
        npsUIProgressionInstance?.Initialise();
    }

    public void npsHideProgression()
    {
        if (!npsUIProgressionInstance.Alive) return;
        npsUIProgressionInstance.Cleanup();
        npsUIProgressionInstance.Object.Destroy();
        npsUIProgressionInstance = null;
    }

    public void npsShowAreaSelection()
    {
        if (npsUIAreaSelectionInstance.Alive) return;
        npsUIAreaSelectionInstance = Overlay<npsUIAreaSelection>();
        npsUIAreaSelectionInstance?.Initialise();
    }

    public void npsHideAreaSelection()
    {
        if (!npsUIAreaSelectionInstance.Alive) return;
        npsUIAreaSelectionInstance.Cleanup();
        npsUIAreaSelectionInstance.Object.Destroy();
        npsUIAreaSelectionInstance = null;
    }

    /// <summary>Opens the screen that is named like its class, above the HUD. Null if there is none.</summary>
    T? Overlay<T>() where T : Component => Resources.Template("UI/" + typeof(T).Name)?.Copy(parent: uiAnim?.Object).Fill().Get<T>();
}
