namespace Trovano;

/// <summary>Lets the moves of an object throw particles: so many, from that emitter.</summary>
public sealed class EmitterHook : Component
{
    public Particles[] emitter = [];
    public int[] particleNumbers = [];

    public void Emit(int index) => emitter[index].Emit(particleNumbers[index]);
}
