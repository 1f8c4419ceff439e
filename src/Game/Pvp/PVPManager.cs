namespace Trovano;

/// <summary>Races against the recorded runs of others.</summary>
public sealed class PVPManager : Singleton<PVPManager>
{
    public PVPDataController data { get; } = new();
    public PVPUserData userData { get; } = new();
    public PVPUIController ui { get; } = new();
    public PVPBuffs buff { get; } = new();

    public PVPRecordController? record;
    public PVPPlaybackController? playback;

    /// <summary>Where the rider starts; the rivals have the other three.</summary>
    public int track;

    PVPRecordController? Recorder => GM.Instance.activeWorldState == ActiveWorldState.PVP ? record : null;

    public bool IsEnable() => false;
    public bool IsPvPAvailable() => false;
    public bool IsClanAvailable() => false;
    public int PlayCount() => 0;
    public float GetStartTrackOffset() => track switch { 1 => -2, 2 => 6, 3 => -6, _ => 2 };

    public static bool HasRaceBuff(PVPBuff buff) => GM.Instance.activeWorldState == ActiveWorldState.PVP && Instance.buff.GetBuffTimeLeft(buff) > 0;

    public Steps TutorialPopupQueue() { yield break; }

    public void StartRecord() => Recorder?.StartRecord("", track);
    public void RecordUpdatePlayer(bool forceNew) => Recorder?.PlayerUpdate(forceNew);
    public void RecordSetPlayerBool(string param, bool value) => Recorder?.PlayerAnim(param, value ? "B1" : "B0");
    public void RecordSetPlayerTrigger(string trigger) => Recorder?.PlayerAnim(trigger, "T");
    public void RecordResetPlayerTrigger(string trigger) { }
    public void RecordAddAnimal(Animal animal) => Recorder?.AnimalAdd(animal);
    public void RecordUpdateAnimal(Animal animal, bool forceNew) => Recorder?.AnimalUpdate(animal, forceNew);
    public void RecordSetAnimalTrigger(Animal animal, string trigger) => Recorder?.AnimalAnim(animal, trigger, "T");
    public void RecordResetAnimalTrigger(Animal animal, string trigger) { }
    public void RecordSetAnimalBool(Animal animal, string param, bool value) => Recorder?.AnimalAnim(animal, param, value ? "B1" : "B0");
    public void RecordSetAnimalFloat(Animal animal, string param, float value) => Recorder?.AnimalPace(animal, param, value);

    public void StartPlayback(bool waitForLanding)
    {
        if (playback is { playerCtrls.Count: > 0 } ghosts) ghosts.Run(AfterTheDrop(ghosts));
    }

    static Steps AfterTheDrop(PVPPlaybackController ghosts)
    {
        yield return Waits.Seconds(0.38f);
        ghosts.Begin();
    }

    public void WaitForResult() { }
    public void OnGameTransition() { }
    public void OnZooTransition() => playback?.ClearPlayback();
    public void OnGamePaused() { }
    public void OnGameResumed() { }
    public void OnGameRetry() { }
    public void OnGameEnd() { }
}
