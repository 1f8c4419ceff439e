namespace Trovano;

sealed class SplashScenes : Scenes
{
    [Scene]
    void FirstPicture()
    {
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/Splash")!);
        Seconds = 2.5f;
    }
}
