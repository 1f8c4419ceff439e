namespace Trovano;

public sealed class CutsceneManager : Singleton<CutsceneManager>
{
    public Steps RunHelicopterCutscene() { yield break; }
    public Steps RunShipTutorialCutscene() { yield break; }
}
