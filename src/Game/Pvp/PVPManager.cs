namespace Trovano;

/// <summary>Races against the recorded runs of others.</summary>
public sealed class PVPManager : Singleton<PVPManager>
{
    public PVPDataController data { get; } = new();
    public PVPUserData userData { get; } = new();
    public PVPUIController ui { get; } = new();
    public PVPBuffs buff { get; } = new();

    public bool IsEnable() => false;
    public bool IsPvPAvailable() => false;
    public bool IsClanAvailable() => false;
    public int PlayCount() => 0;
    public float GetStartTrackOffset() => 0;

    public static bool HasRaceBuff(PVPBuff buff) => GM.Instance.activeWorldState == ActiveWorldState.PVP && Instance.buff.GetBuffTimeLeft(buff) > 0;

    public Steps TutorialPopupQueue() { yield break; }

    public void StartRecord() { }
    public void RecordUpdatePlayer(bool forceNew) { }
    public void RecordSetPlayerBool(string param, bool value) { }
    public void RecordSetPlayerTrigger(string trigger) { }
    public void RecordResetPlayerTrigger(string trigger) { }
    public void RecordAddAnimal(Animal animal) { }
    public void RecordUpdateAnimal(Animal animal, bool forceNew) { }
    public void RecordSetAnimalTrigger(Animal animal, string trigger) { }
    public void RecordResetAnimalTrigger(Animal animal, string trigger) { }
    public void RecordSetAnimalBool(Animal animal, string param, bool value) { }
    public void RecordSetAnimalFloat(Animal animal, string param, float value) { }
    public void StartPlayback(bool waitForLanding) { }
    public void WaitForResult() { }
    public void OnGameTransition() { }
    public void OnZooTransition() { }
    public void OnGamePaused() { }
    public void OnGameResumed() { }
    public void OnGameRetry() { }
    public void OnGameEnd() { }
}
