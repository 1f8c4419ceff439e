namespace Trovano;

public sealed class SettingsManager : Singleton<SettingsManager>
{
    public bool shadows = true, battery;
    public bool RequiresPadding => false;

    public event Action? OnLanguageChanged;
    public void LanguageChanged() => OnLanguageChanged?.Invoke();
    public void AddWorldLights(GameObject? worldLight) { }
}
