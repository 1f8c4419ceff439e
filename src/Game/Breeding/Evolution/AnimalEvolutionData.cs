/*
 * Holds an animal's level, which is 0 until it is set.
 */
namespace Trovano;

public sealed class AnimalEvolutionData
{
    public int Level;
}
