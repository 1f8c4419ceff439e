namespace Trovano;

/// <summary>A huge animal to catch, and the stretch of track that is made for it.</summary>
public sealed class BossMission
{
    public Mission? mission;
    public int levelID = -1;
    public string startingAnimalId = "";
}
