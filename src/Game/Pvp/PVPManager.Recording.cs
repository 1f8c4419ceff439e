namespace Trovano;

// What the rider, the animals and the herd report to the recorder of a race.
public sealed partial class PVPManager
{
    PVPRecordController? Recorder => IsRacing ? record : null;

    public void StartRecord() => Recorder?.StartRecord(activeSceneData?.name ?? "", track);
    public void RecordUpdatePlayer(bool forceNew) => Recorder?.PlayerUpdate(forceNew);
    public void RecordSetPlayerTrigger(string trigger) => Recorder?.SetPlayerTrigger(trigger);
    public void RecordSetPlayerBool(string param, bool value) => Recorder?.SetPlayerBool(param, value);
    public void RecordAddAnimal(Animal animal) => Recorder?.AnimalAdd(animal);
    public void RecordUpdateAnimal(Animal animal, bool forceNew) => Recorder?.AnimalUpdate(animal, forceNew);
    public void RecordSetAnimalTrigger(Animal animal, string trigger) => Recorder?.SetAnimalTrigger(animal, trigger);
    public void RecordSetAnimalBool(Animal animal, string param, bool value) => Recorder?.SetAnimalBool(animal, param, value);
    public void RecordSetAnimalFloat(Animal animal, string param, float value) => Recorder?.SetAnimalFloat(animal, param, value);

    // Triggers stay in the recording, so resetting one does nothing.
    public void RecordResetPlayerTrigger(string trigger) { }
    public void RecordResetAnimalTrigger(Animal animal, string trigger) { }
}
