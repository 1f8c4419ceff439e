using System.Runtime.CompilerServices;

namespace Engine.Sound;

/// <summary>Six resonances in a row that change from vowel to vowel. Smaller animals have smaller mouths with higher resonances.</summary>
struct Mouth(float size, float width)
{
    Formant first, second, third, fourth, fifth, sixth;

    public void Shape(in Vowel vowel)
    {
        Tune(ref first, vowel.First, 60);
        Tune(ref second, vowel.Second, 105);
        Tune(ref third, vowel.Third, 150);
        Tune(ref fourth, vowel.Fourth, 195);
        fifth.Tune(MathF.Min(4600 / size, 20000), 350 * width);
        sixth.Tune(MathF.Min(5700 / size, 21000), 500 * width);
    }

    readonly void Tune(ref Formant formant, float hertz, float narrowest) =>
        formant.Tune(MathF.Min(hertz / size, 19000), (narrowest + hertz * .05f) / MathF.Sqrt(size) * width);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Run(float x) => sixth.Run(fifth.Run(fourth.Run(third.Run(second.Run(first.Run(x))))));
}
