/*
 * Adds to a mission its level, -1 until set, and starting animal.
 */
namespace Trovano;

public sealed class BossMission : Mission
{
    public int levelID = -1;
    public string startingAnimalId = "";
}
