namespace Trovano;

// The sounds that animals make, apart from their voices.
public sealed partial class AudioGlobal
{
    public static void AnimalPurr() => Sounds.Post("AnimalPurr");
    public static void AnimalJump() => Sounds.Post("AnimalJump");
    public static void FootstepBaby(GameObject at) => Sounds.Post("FootstepBaby", at);
    public static void KirinBuck(GameObject at) => Sounds.Post("KirinBuck", at);
    public static void AnimalBite(GameObject at) => Sounds.Post("AnimalBiteDeath", at);
    public static void AnimalBitePlant(GameObject at) => Sounds.Post("AnimalBitePlant", at);
    public static void AnimalSwoop(GameObject at) => Sounds.Post("AnimalSwoop", at);

    /// <summary>Plays nothing, because the landing animal's step is heard already.</summary>
    public static void AnimalLand(GameObject at, int weight) { }
}
