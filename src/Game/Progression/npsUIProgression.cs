/*
 * Stands as a component whose Initialise and Cleanup change nothing when called.
 */
namespace Trovano;

public sealed class npsUIProgression : Component
{
    public void Initialise() { }
    public void Cleanup() { }
}
