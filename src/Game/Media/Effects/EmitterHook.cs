namespace Trovano;

/// <summary>Lets an object's animation emit particles: each index stands for an emitter and a number of particles.</summary>
public sealed class EmitterHook : Component
{
    public Particles[] emitter = [];
    public int[] particleNumbers = [];

    public void Emit(int index) => emitter[index].Emit(particleNumbers[index]);
}
