/*
 * Holds one method with an empty body, so calling it changes nothing.
 */
namespace Trovano;

public sealed class AddCustomAnimal
{
    public static void AddAnimalToSpawner() { }
}
